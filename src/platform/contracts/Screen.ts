export type ColorScheme = 'light' | 'dark';

export type Appearance = {
	getColorScheme(): ColorScheme | null;
	/** Null returns to the device's setting. */
	force(scheme: ColorScheme | null): void;
	/** Returns the function that ends the subscription. */
	subscribe(listener: () => void): () => void;
};

export type StatusBarLook = {
	/** Colour of the time and the symbols. */
	readonly content?: 'light' | 'dark';
	/** Android only. */
	readonly background?: string;
	readonly isHidden?: boolean;
};

export type StatusBar = {
	/** The look when no other one has been pushed. */
	set(look: StatusBarLook): void;
	/** Applies a look on top of the earlier ones until the returned function is called. */
	push(look: StatusBarLook): () => void;
};

export type Splash = {
	/** Keeps the splash screen until `hide`. Call it while the app loads. */
	hold(): void;
	/** Fades out the splash screen. */
	hide(): Promise<void>;
};

export type Orientation = {
	lock(to: 'portrait' | 'free'): Promise<void>;
};

export type AppSwitcher = {
	/** Hides the app's content in the app switcher until the returned function is called. */
	hideApp(): () => void;
};

export type Screenshots = {
	/** Returns the function that ends the subscription. */
	onTaken(listener: () => void): () => void;
};
