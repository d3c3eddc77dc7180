import { avoidGMS } from '@/core/device/avoidGMS';
import { DeviceProfile } from '@/core/device/DeviceProfile';
import { updateUserInfoIfNeeded } from '@/core/user/deviceFacts';
import { updatePushToken } from '@/core/user/updatePushToken';
import { localNotifications } from '@/platform/device/localNotifications';
import {
	askForPushPermission,
	type NotificationViews,
	requestPushPermission,
	setNotificationViews,
} from './askForPushPermission';
import { didReceiveNotificationInForeground } from './didReceiveNotificationInForeground';
import { didTapNotification, resetApplicationBadgeNumber } from './didTapNotification';
import { messaging } from './messaging';
import { addNotificationAnalytics } from './notificationContents';

/**
 * Sets up push messages. Runs at every start, even when the system starts the app only for a
 * message.
 */
function configure(views: NotificationViews): void {
	setNotificationViews(views);
	if (avoidGMS()) return;
	localNotifications.configure({
		onRegistered(token) {
			if (DeviceProfile.isIOS) updatePushToken(token);
			updateUserInfoIfNeeded();
		},
		onNotification: didTapNotification,
	});
	messaging().onMessage(didReceiveNotificationInForeground);
	if (!DeviceProfile.isAndroid) {
		// On Android, the app's link handling opens the links of these notifications.
		messaging().onNotificationOpened(didTapNotification);
	}
	messaging().setBackgroundHandler(async (message) =>
		addNotificationAnalytics(message, 'receive', 'background'),
	);
}

export const NotificationHelper = {
	configure,
	askForPushPermission,
	hasPushPermission: async () => (await messaging().getPermission()) === 'authorized',
	/** Returns the function that ends the subscription. */
	onTokenRefresh: (listener: (token: string) => void) => messaging().onTokenRefresh(listener),
	pushPermissionStatus: () => messaging().getPermission(),
	requestPushPermission,
	resetApplicationBadgeNumber,
};
