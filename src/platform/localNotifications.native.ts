import { getDevicePushTokenAsync, setBadgeCountAsync } from 'expo-notifications';
import type { LocalNotifications } from './contracts/LocalNotifications';
import type { PushMessage } from './contracts/PushMessage';
import { hasLink } from './hasLink';
import { launchMessage, onNotificationTapped } from './phone/notificationTaps';
import { getPushPermission, requestPushPermission } from './phone/pushPermission';

export const localNotifications: LocalNotifications = {
	configure({ onRegistered, onNotification }) {
		const register = async () => {
			if ((await getPushPermission()) !== 'authorized') return;
			onRegistered(String((await getDevicePushTokenAsync()).data));
		};
		// A build without push credentials has no token to tell.
		register().catch(() => {});

		const deliver = (message: PushMessage) => {
			if (!hasLink(message)) onNotification(message);
		};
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
