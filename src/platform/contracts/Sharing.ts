type ShareContent = {
	readonly message: string;
	/** iOS takes the link apart from the message, Android reads the message alone. */
	readonly url?: string;
	/** Of an e-mail on iOS, of the sheet itself on Android. */
	readonly subject?: string;
};

export type ShareSheet = {
	/** Android can't tell whether something was shared, and answers "shared". */
	open(content: ShareContent): Promise<'shared' | 'dismissed'>;
};

export type Clipboard = {
	/** False when the text could not be copied. */
	setText(text: string): Promise<boolean>;
};
