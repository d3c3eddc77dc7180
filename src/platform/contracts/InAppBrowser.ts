export type InAppBrowserOptions = {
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
