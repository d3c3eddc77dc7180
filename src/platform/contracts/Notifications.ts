/** A notification as the device hands it over: the payload's texts and what the system drew of it. */
export type PushMessage = {
	readonly data?: Readonly<Record<string, unknown>>;
	readonly notification?: { readonly title?: string; readonly body?: string };
	/** Some notifications on iOS wait to hear that the app has dealt with them. */
	readonly finish?: (result: 'newData' | 'noData' | 'failed') => void;
};

/** Decides which of the two facilities below hands out a tap, so that none opens its link twice. */
export const hasLink = (message: PushMessage) => Boolean(message.data?.link);

export type PushPermission = 'notDetermined' | 'denied' | 'authorized' | 'provisional';

type Unsubscribe = () => void;

/**
 * Each tapped notification is handed out once: one whose data holds a `link` here, as the opened or
 * the initial notification, any other through `localNotifications`.
 */
export type PushMessaging = {
	/** Empty where the device has no such token. */
	getToken(): Promise<string>;
	deleteToken(): Promise<void>;
	getPermission(): Promise<PushPermission>;
	/** Asks for alert, badge and sound. */
	requestPermission(): Promise<PushPermission>;
	registerDevice(): Promise<void>;
	getApnsToken(): Promise<string | null>;
	/** The notification whose tap started the app. */
	getInitialNotification(): Promise<PushMessage | null>;
	/** A notification was tapped while the app was in the background. */
	onNotificationOpened(listener: (message: PushMessage) => void): Unsubscribe;
	/** A message came while the app was in front. */
	onMessage(listener: (message: PushMessage) => void): Unsubscribe;
	setBackgroundHandler(handler: (message: PushMessage) => Promise<void>): void;
	onTokenRefresh(listener: (token: string) => void): Unsubscribe;
};

export type LocalNotifications = {
	/** Asks for nothing; a tap that started the app is delivered as soon as this is called. */
	configure(handlers: {
		/** The device is registered for remote notifications. */
		readonly onRegistered: (token: string) => void;
		/** A notification was tapped that `pushMessaging` doesn't hand out. */
		readonly onNotification: (message: PushMessage) => void;
	}): void;
	/** Alert, badge and sound. */
	requestPermission(): Promise<void>;
	setBadge(count: number): Promise<void>;
};
