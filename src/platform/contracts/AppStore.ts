export type StoreVersion = {
	/** The newest version in the platform's store. */
	getLatest(): Promise<string>;
	/** Whether the installed package is older than that. */
	needsUpdateTo(version: string): Promise<boolean>;
};

export type StoreReview = {
	/** Shows the store's own rating prompt; false when there was none to show. */
	request(): Promise<boolean>;
};
