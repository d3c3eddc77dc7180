/**
 * Two asynchronous steps: `initialize` needs a device id beside the site's.
 */
export type FraudPrevention = {
	getDeviceId(): Promise<string>;
	initialize(siteId: string, deviceId: string): Promise<void>;
};
