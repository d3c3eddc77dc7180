export type ColorScheme = 'light' | 'dark';

export type Appearance = {
	getColorScheme(): ColorScheme | null;
	/** Null follows the device again. */
	force(scheme: ColorScheme | null): void;
	/** Returns the function that ends the subscription. */
	subscribe(listener: () => void): () => void;
};

export type StatusBarLook = {
	/** The colour of the clock and the symbols. */
	readonly content?: 'light' | 'dark';
	/** Android only. */
	readonly background?: string;
	readonly isHidden?: boolean;
};

export type StatusBar = {
	/** The look that holds where no pushed one says otherwise. */
	set(look: StatusBarLook): void;
	/** Lies over the earlier ones until the returned function is called. */
	push(look: StatusBarLook): () => void;
};

export type Splash = {
	/** Keeps the splash screen over the app until `hide`; to be called while the app loads. */
	hold(): void;
	/** Fades it out. */
	hide(): Promise<void>;
};

export type Orientation = {
	lock(to: 'portrait' | 'free'): Promise<void>;
};

export type AppSwitcher = {
	/** Keeps the app out of the pictures that the system takes of it, until the returned function is called. */
	hideApp(): () => void;
};

export type Screenshots = {
	/** Returns the function that ends the subscription. */
	onTaken(listener: () => void): () => void;
};
