/*
 * Registers the device for push messages and passes on launch messages and taps without a link,
 * while pushMessaging takes those with one. The callback that gets the token is stored by
 * configure, so a token read earlier reaches nobody.
 */
import { getDevicePushTokenAsync, setBadgeCountAsync } from 'expo-notifications';
import { hasLink, type LocalNotifications, type PushMessage } from '../contracts/Notifications';
import {
	getLaunchMessage,
	getPushPermission,
	onNotificationTapped,
	requestPushPermission,
} from './notifications';

let didRegister: ((token: string) => void) | undefined;

/** Does nothing without permission, or in builds without push credentials. */
async function register() {
	// Since configure doesn't await this, an error that got out would be an unhandled rejection.
	try {
		if ((await getPushPermission()) !== 'authorized') return;
		const { data } = await getDevicePushTokenAsync();
		didRegister?.(String(data));
	} catch {}
}

export const localNotifications: LocalNotifications = {
	configure({ onRegistered, onNotification }) {
		didRegister = onRegistered;
		register();

		const deliver = (message: PushMessage) => {
			if (!hasLink(message)) onNotification(message);
		};
		// Read before listening, since onNotificationTapped skips the launch tap by the identifier
		// stored here.
		const launchMessage = getLaunchMessage();
		if (launchMessage) deliver(launchMessage);
		onNotificationTapped(deliver);
	},
	async requestPermission() {
		await requestPushPermission();
		// The attempt in configure ended without a token if permission was still missing.
		await register();
	},
	async setBadge(count) {
		await setBadgeCountAsync(count);
	},
};
