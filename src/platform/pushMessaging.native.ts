/*
 * Connects the app's push messaging to the phone's own service: tokens, permission, arriving
 * messages and taps. The systems differ in the token. Android's device token is the push token
 * itself, while on iOS it is handed out only as the APNs token.
 */
import {
	addNotificationReceivedListener,
	addPushTokenListener,
	getDevicePushTokenAsync,
	unregisterForNotificationsAsync,
} from 'expo-notifications';
import { Platform } from 'react-native';
import { hasLink, type PushMessaging } from './contracts/Notifications';
import {
	getPushPermission,
	handleBackgroundMessages,
	launchMessage,
	onNotificationTapped,
	requestPushPermission,
	toPushMessage,
} from './phone/notifications';

const isIOS = Platform.OS === 'ios';
const getDeviceToken = async () => String((await getDevicePushTokenAsync()).data);

export const pushMessaging: PushMessaging = {
	// Empty on iOS, where `getApnsToken` has the device token. There, Android gets null instead.
	getToken: async () => (isIOS ? '' : getDeviceToken()),
	deleteToken: () => unregisterForNotificationsAsync(),
	getPermission: getPushPermission,
	requestPermission: requestPushPermission,
	async registerDevice() {
		// Fetching the token is what registers the device. The token itself isn't needed here.
		await getDeviceToken();
	},
	getApnsToken: async () => (isIOS ? getDeviceToken() : null),
	getInitialNotification: async () =>
		launchMessage && hasLink(launchMessage) ? launchMessage : null,
	onNotificationOpened: (listener) =>
		onNotificationTapped((message) => {
			// A tap on a message without a link is dropped, whereas `onMessage` passes on messages
			// with or without one.
			if (hasLink(message)) listener(message);
		}),
	onMessage(listener) {
		const subscription = addNotificationReceivedListener((notification) =>
			listener(toPushMessage(notification)),
		);
		return () => subscription.remove();
	},
	setBackgroundHandler: handleBackgroundMessages,
	onTokenRefresh(listener) {
		const subscription = addPushTokenListener(({ data }) => {
			// New tokens on iOS are ignored, in keeping with `getToken`, which has none to offer
			// there.
			if (!isIOS) listener(String(data));
		});
		return () => subscription.remove();
	},
};
