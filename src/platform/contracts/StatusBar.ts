export type StatusBarLook = {
	/** The colour of the clock and the symbols. */
	readonly content?: 'light' | 'dark';
	/** Android only. */
	readonly background?: string;
	readonly isHidden?: boolean;
};

export type StatusBar = {
	/** The look that holds where no pushed one says otherwise. */
	set(look: StatusBarLook): void;
	/** Lies over the earlier ones until the returned function is called. */
	push(look: StatusBarLook): () => void;
};
