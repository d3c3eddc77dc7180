export type Splash = {
	/** Keeps the splash screen over the app until `hide`; to be called while the app loads. */
	hold(): void;
	/** Fades it out. */
	hide(): Promise<void>;
};
