export type Links = {
	/** The link that started the app. */
	getInitialUrl(): Promise<string | null>;
	/**
	 * Calls the listener for links that are opened while the app runs. Returns the function that ends
	 * the subscription.
	 */
	onUrl(listener: (url: string) => void): () => void;
	canOpen(url: string): Promise<boolean>;
	/**
	 * Opens a link outside the app, web pages in the browser. Links with the app's own scheme return
	 * through `onUrl`.
	 */
	open(url: string): Promise<void>;
	/** Opens the app's page in the system settings. */
	openSettings(): Promise<void>;
};

export type DynamicLinks = {
	getInitialUrl(): Promise<string | null>;
	/** Returns the function that ends the subscription. */
	onUrl(listener: (url: string) => void): () => void;
};

type InAppBrowserOptions = {
	/** Sent with the first request; Android only. */
	readonly headers: Readonly<Record<string, string>>;
	readonly isTablet: boolean;
	readonly controlColor: string;
	readonly barColor: string;
};

export type InAppBrowser = {
	/** Whether its pages know the user by the app's own cookies. */
	readonly hasAppCookies: boolean;
	isAvailable(): Promise<boolean>;
	/** Resolves when the user has closed the page. */
	open(url: string, options: InAppBrowserOptions): Promise<void>;
};
