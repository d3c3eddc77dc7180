import { avoidGMS } from '@/core/device/avoidGMS';
import { reportError } from '@/core/errors';
import type { PushMessage } from '@/platform/contracts/Notifications';
import { localNotifications } from '@/platform/device/localNotifications';
import { notificationViews } from './askForPushPermission';
import {
	addNotificationAnalytics,
	deepLinkFromNotification,
	isBrazeNotification,
	trackedSearchLink,
} from './notificationContents';

/** Milliseconds until the app is in the foreground and can open a link. */
const timeToFront = 500;

export function didTapNotification(message: PushMessage): void {
	try {
		addNotificationAnalytics(message, 'tap');
		const link = deepLinkFromNotification(message);
		if (link) {
			if (!opensByItself(message)) setTimeout(openLink, timeToFront, link);
		} else {
			const searchLink = trackedSearchLink(message);
			if (searchLink) openLink(searchLink);
		}
		resetApplicationBadgeNumber();
		message.finish?.('newData');
	} catch (error) {
		reportError('NotificationHelper didTapNotification', error);
	}
}

/** The marketing service opens some of its links in its own web view. Payload values are texts. */
function opensByItself(message: PushMessage): boolean {
	return isBrazeNotification(message) && String(message.data?.ab_use_webview) === 'true';
}

export function openLink(link: string): void {
	notificationViews()
		?.openLink(link)
		.catch((error) => reportError('NotificationHelper openLink', error));
}

export function resetApplicationBadgeNumber(): void {
	if (!avoidGMS()) {
		localNotifications
			.setBadge(0)
			.catch((error) => reportError('resetApplicationBadgeNumber', error));
	}
}
