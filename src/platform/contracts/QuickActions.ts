/** An entry of the menu that a long press on the app's icon opens. */
export type QuickAction = {
	readonly type: string;
	readonly title: string;
	readonly subtitle: string;
	/** A system symbol, written with underscores: "star_fill". */
	readonly iconName: string;
	readonly data: { readonly url: string };
};

export type QuickActions = {
	/** Replaces the whole list. */
	setItems(items: readonly QuickAction[]): Promise<void>;
	/** Also told of the action that started the app. Returns the function that ends the subscription. */
	onPressed(listener: (item: QuickAction) => void): () => void;
};
