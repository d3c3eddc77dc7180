export type Links = {
	/** The link that started the app. */
	getInitialUrl(): Promise<string | null>;
	/** Links that reach the running app. Returns the function that ends the subscription. */
	onUrl(listener: (url: string) => void): () => void;
	canOpen(url: string): Promise<boolean>;
	/** Outside the app, web pages in the browser; links of the app's own scheme come back through `onUrl`. */
	open(url: string): Promise<void>;
	/** The app's page in the system settings. */
	openSettings(): Promise<void>;
};

export type DynamicLinks = {
	getInitialUrl(): Promise<string | null>;
	/** Returns the function that ends the subscription. */
	onUrl(listener: (url: string) => void): () => void;
};

type InAppBrowserOptions = {
	/** Sent with the page's first request, on Android only. */
	readonly headers: Readonly<Record<string, string>>;
	readonly isTablet: boolean;
	readonly controlColor: string;
	readonly barColor: string;
};

export type InAppBrowser = {
	isAvailable(): Promise<boolean>;
	/** Completes when the person has closed the page. */
	open(url: string, options: InAppBrowserOptions): Promise<void>;
};
