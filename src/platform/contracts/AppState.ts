export type AppState = 'active' | 'inactive' | 'background';

export type AppStateSource = {
	get(): AppState;
	/** Returns the function that ends the subscription. */
	subscribe(listener: (state: AppState) => void): () => void;
};

export type LaunchProperties = {
	/** False on Android phones without Google services. */
	readonly isGMS: boolean;
	/** Started in the background without a screen, to handle a message. */
	readonly isHeadless: boolean;
};
