export type ColorScheme = 'light' | 'dark';

export type Appearance = {
	getColorScheme(): ColorScheme | null;
	/** Null follows the device again. */
	force(scheme: ColorScheme | null): void;
	/** Returns the function that ends the subscription. */
	subscribe(listener: () => void): () => void;
};
