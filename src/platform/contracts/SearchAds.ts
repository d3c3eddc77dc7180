export type SearchAds = {
	/** The store's record of the advertisement that led to the installation (iOS 14.3 and later). */
	getAttribution(): Promise<string>;
};
