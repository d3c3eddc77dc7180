export type Screenshots = {
	/** Returns the function that ends the subscription. */
	onTaken(listener: () => void): () => void;
};
