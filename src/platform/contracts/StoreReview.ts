export type StoreReview = {
	/** Shows the store's own rating prompt; false when there was none to show. */
	request(): Promise<boolean>;
};
