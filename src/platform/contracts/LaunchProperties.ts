export type LaunchProperties = {
	/** False on Android phones without Google services. */
	readonly isGMS: boolean;
	/** Started without a screen, to handle a message in the background. */
	readonly isHeadless: boolean;
};
