/** A notification: its payload, and the texts that the system showed. */
export type PushMessage = {
	readonly data?: Readonly<Record<string, unknown>>;
	readonly notification?: { readonly title?: string; readonly body?: string };
	/** On iOS, some notifications need this call when the app has handled them. */
	readonly finish?: (result: 'newData' | 'noData' | 'failed') => void;
};

/**
 * Decides whether `PushMessaging` or `LocalNotifications` reports a tap, so that its link opens
 * only once.
 */
export const hasLink = (message: PushMessage) => Boolean(message.data?.link);

export type PushPermission = 'notDetermined' | 'denied' | 'authorized' | 'provisional';

type Unsubscribe = () => void;

/**
 * Every tap on a notification is reported once: if its data has a `link`, here, otherwise by
 * `LocalNotifications`.
 */
export type PushMessaging = {
	/** Empty if the device has no token. */
	getToken(): Promise<string>;
	deleteToken(): Promise<void>;
	getPermission(): Promise<PushPermission>;
	/** For alerts, badges and sounds. */
	requestPermission(): Promise<PushPermission>;
	registerDevice(): Promise<void>;
	getApnsToken(): Promise<string | null>;
	/** The notification whose tap started the app. */
	getInitialNotification(): Promise<PushMessage | null>;
	/** Called for a tap on a notification while the app is in the background. */
	onNotificationOpened(listener: (message: PushMessage) => void): Unsubscribe;
	/** Called for a message that arrives while the app is in the foreground. */
	onMessage(listener: (message: PushMessage) => void): Unsubscribe;
	setBackgroundHandler(handler: (message: PushMessage) => Promise<void>): void;
	onTokenRefresh(listener: (token: string) => void): Unsubscribe;
};

export type LocalNotifications = {
	/** Doesn't ask for permission. A tap that started the app is reported at once. */
	configure(handlers: {
		/** Called when the device is registered for remote notifications. */
		readonly onRegistered: (token: string) => void;
		/** Called for taps that `PushMessaging` doesn't report. */
		readonly onNotification: (message: PushMessage) => void;
	}): void;
	/** For alerts, badges and sounds. Registers the device once the user has allowed them. */
	requestPermission(): Promise<void>;
	setBadge(count: number): Promise<void>;
};
