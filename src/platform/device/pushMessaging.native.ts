import {
	addNotificationReceivedListener,
	addPushTokenListener,
	clearLastNotificationResponse,
	getDevicePushTokenAsync,
	unregisterForNotificationsAsync,
} from 'expo-notifications';
import { Platform } from 'react-native';
import { hasLink, type PushMessaging } from '../contracts/Notifications';
import {
	getLaunchMessage,
	getPushPermission,
	handleBackgroundMessages,
	onNotificationTapped,
	requestPushPermission,
	toPushMessage,
} from './notifications';

const isIOS = Platform.OS === 'ios';
const getDeviceToken = async () => String((await getDevicePushTokenAsync()).data);

export const pushMessaging: PushMessaging = {
	getToken: async () => (isIOS ? '' : getDeviceToken()),
	async deleteToken() {
		// On iOS this would also end the notifications of the next user.
		if (!isIOS) await unregisterForNotificationsAsync();
	},
	getPermission: getPushPermission,
	requestPermission: requestPushPermission,
	async registerDevice() {
		await getDeviceToken();
	},
	getApnsToken: async () => (isIOS ? getDeviceToken() : null),
	async getInitialNotification() {
		const message = getLaunchMessage();
		return message && hasLink(message) ? message : null;
	},
	onNotificationOpened: (listener) =>
		onNotificationTapped((message) => {
			if (!hasLink(message)) return;
			// If Android starts the screens anew, this tap must not open its page again.
			clearLastNotificationResponse();
			listener(message);
		}),
	onMessage(listener) {
		const subscription = addNotificationReceivedListener((notification) =>
			listener(toPushMessage(notification)),
		);
		return () => subscription.remove();
	},
	setBackgroundHandler: handleBackgroundMessages,
	onTokenRefresh(listener) {
		let known: string;
		const subscription = addPushTokenListener(({ data }) => {
			// Android also reports the token whenever the app reads it.
			if (isIOS || data === known) return;
			known = String(data);
			listener(known);
		});
		return () => subscription.remove();
	},
};
