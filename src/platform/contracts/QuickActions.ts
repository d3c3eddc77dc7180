import type { QuickAction } from './QuickAction';

export type QuickActions = {
	/** Replaces the whole list. */
	setItems(items: readonly QuickAction[]): Promise<void>;
	/** Also told of the action that started the app. Returns the function that ends the subscription. */
	onPressed(listener: (item: QuickAction) => void): () => void;
};
