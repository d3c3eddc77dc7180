import type { PushMessage } from './PushMessage';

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
