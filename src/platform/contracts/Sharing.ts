type ShareContent = {
	readonly message: string;
	/** Used on iOS only. On Android, the message has to contain the link. */
	readonly url?: string;
	/** Subject of an e-mail on iOS, title of the sheet on Android. */
	readonly subject?: string;
};

export type ShareSheet = {
	/** Always "shared" on Android, which doesn't report the result. */
	open(content: ShareContent): Promise<'shared' | 'dismissed'>;
};

export type Clipboard = {
	/** False if copying failed. */
	setText(text: string): Promise<boolean>;
};
