export type CustomerEngagement = {
	start(): void;
	setUserId(id: string): void;
	/** The link of the marketing message that opened the app on iOS; Android sends it as an ordinary link. */
	getInitialUrl(): Promise<string | null>;
};
