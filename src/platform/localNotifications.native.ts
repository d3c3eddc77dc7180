/*
 * Passes the device's push token and notification messages to the app's callbacks, and forwards
 * permission requests and the badge count. `configure` handles the message that launched the app
 * before it listens for taps; both go through `deliver`, which drops messages for which `hasLink`
 * holds.
 */
import { getDevicePushTokenAsync, setBadgeCountAsync } from 'expo-notifications';
import { hasLink, type LocalNotifications, type PushMessage } from './contracts/Notifications';
import {
	getLaunchMessage,
	getPushPermission,
	onNotificationTapped,
	requestPushPermission,
} from './phone/notifications';

export const localNotifications: LocalNotifications = {
	configure({ onRegistered, onNotification }) {
		const register = async () => {
			if ((await getPushPermission()) !== 'authorized') return;
			onRegistered(String((await getDevicePushTokenAsync()).data));
		};
		// Fails in builds without push credentials.
		register().catch(() => {});

		const deliver = (message: PushMessage) => {
			if (!hasLink(message)) onNotification(message);
		};
		const launchMessage = getLaunchMessage();
		if (launchMessage) deliver(launchMessage);
		onNotificationTapped(deliver);
	},
	async requestPermission() {
		await requestPushPermission();
	},
	async setBadge(count) {
		await setBadgeCountAsync(count);
	},
};
