export type CustomerEngagement = {
	start(): void;
	setUserId(id: string): void;
	/**
	 * The link of the marketing message that opened the app. iOS only; on Android it is an ordinary
	 * link.
	 */
	getInitialUrl(): Promise<string | null>;
};

export type FraudPrevention = {
	getDeviceId(): Promise<string>;
	initialize(siteId: string, deviceId: string): Promise<void>;
};

export type RemoteValues = Readonly<Record<string, string | number | boolean>>;

/** Settings that can be changed without a new version of the app. */
export type RemoteConfig = {
	/** `address` is that of a JSON file. Rejects if it has no settings. */
	fetch(address: string): Promise<RemoteValues>;
};

export type SearchAds = {
	/** The store's record of the ad that led to the installation (iOS 14.3 and later). */
	getAttribution(): Promise<string>;
};

export type RealtimeLog = {
	/** Adds a record under a new key. Rejects if it wasn't stored. */
	push(path: string, record: Readonly<Record<string, unknown>>): Promise<void>;
};
