export type BackButton = {
	/**
	 * Android's back button. The newest handler is asked first; one that returns true keeps the press for itself.
	 * Returns the function that ends the subscription.
	 */
	subscribe(handler: () => boolean): () => void;
};
