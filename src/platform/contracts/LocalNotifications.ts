import type { PushMessage } from './PushMessage';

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
