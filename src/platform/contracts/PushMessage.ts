/** A notification as the device hands it over: the payload's texts and what the system drew of it. */
export type PushMessage = {
	readonly data?: Readonly<Record<string, unknown>>;
	readonly notification?: { readonly title?: string; readonly body?: string };
	/** Some notifications on iOS wait to hear that the app has dealt with them. */
	readonly finish?: (result: 'newData' | 'noData' | 'failed') => void;
};
