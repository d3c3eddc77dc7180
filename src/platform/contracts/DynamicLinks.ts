export type DynamicLinks = {
	getInitialUrl(): Promise<string | null>;
	/** Returns the function that ends the subscription. */
	onUrl(listener: (url: string) => void): () => void;
};
