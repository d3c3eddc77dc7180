export type AppState = 'active' | 'inactive' | 'background';

export type AppStateSource = {
	get(): AppState;
	/** Returns the function that ends the subscription. */
	subscribe(listener: (state: AppState) => void): () => void;
};
