/** An entry in the menu that opens by a long press on the app's icon. */
export type QuickAction = {
	readonly type: string;
	readonly title: string;
	readonly subtitle: string;
	/** Name of a system symbol, with underscores: "star_fill". */
	readonly iconName: string;
	readonly data: { readonly url: string };
};

export type QuickActions = {
	/** Replaces the whole list. */
	setItems(items: readonly QuickAction[]): Promise<void>;
	/**
	 * Also called for the action that started the app. Returns the function that ends the
	 * subscription.
	 */
	onPressed(listener: (item: QuickAction) => void): () => void;
};
