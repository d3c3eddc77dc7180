export type Clipboard = {
	/** False when the text could not be copied. */
	setText(text: string): Promise<boolean>;
};
