/*
 * Chooses at each call between the platform's push messaging and a silent implementation with the
 * same methods, so that callers can use either without checking the device.
 */
import { avoidGMS } from '@/core/device/avoidGMS';
import type { PushMessaging } from '@/platform/contracts/Notifications';
import { pushMessaging } from '@/platform/device/pushMessaging';

const unsubscribe = () => {};

const silentMessaging: PushMessaging = {
	getToken: async () => '',
	deleteToken: async () => {},
	getPermission: async () => 'denied',
	requestPermission: async () => 'denied',
	registerDevice: async () => {},
	getApnsToken: async () => null,
	getInitialNotification: async () => null,
	// Subscribers still get a function back, so ending the subscription works as usual.
	onNotificationOpened: () => unsubscribe,
	onMessage: () => unsubscribe,
	setBackgroundHandler() {},
	onTokenRefresh: () => unsubscribe,
};

/** Cloud messages. A device without Google services has no token and receives none. */
export function messaging(): PushMessaging {
	return avoidGMS() ? silentMessaging : pushMessaging;
}
