export type StoreVersion = {
	/** The newest version in the app store. */
	getLatest(): Promise<string>;
	/** Whether the installed version is older than `version`. */
	needsUpdateTo(version: string): Promise<boolean>;
};

export type StoreReview = {
	/** Shows the store's rating prompt. False if it wasn't shown. */
	request(): Promise<boolean>;
};
