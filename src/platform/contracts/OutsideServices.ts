export type CustomerEngagement = {
	start(): void;
	setUserId(id: string): void;
	/** The link of the marketing message that opened the app on iOS; Android sends it as an ordinary link. */
	getInitialUrl(): Promise<string | null>;
};

export type FraudPrevention = {
	getDeviceId(): Promise<string>;
	initialize(siteId: string, deviceId: string): Promise<void>;
};

export type RemoteValues = Readonly<Record<string, string | number | boolean>>;

/** Settings of the app that its makers change from afar. */
export type RemoteConfig = {
	fetch(): Promise<RemoteValues>;
};

export type SearchAds = {
	/** The store's record of the advertisement that led to the installation (iOS 14.3 and later). */
	getAttribution(): Promise<string>;
};

export type RealtimeLog = {
	/** Adds a record under a key that the database makes up, and fails when it isn't stored. */
	push(path: string, record: Readonly<Record<string, unknown>>): Promise<void>;
};
