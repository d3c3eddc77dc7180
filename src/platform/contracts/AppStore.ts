export type StoreVersion = {
	/** The newest version in the app store. */
	getLatest(): Promise<string>;
	/** Whether the installed version is older than `version`. */
	needsUpdateTo(version: string): Promise<boolean>;
};

export type StoreReview = {
	/** Asks the store to show its rating prompt. It decides itself, and doesn't tell. */
	request(): Promise<void>;
};
