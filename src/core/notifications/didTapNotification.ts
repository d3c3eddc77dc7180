import { handleError } from '@/core/analytics/handleError';
import type { PushMessage } from '@/platform/contracts/PushMessage';
import { addNotificationAnalytics } from './addNotificationAnalytics';
import { deepLinkFromNotification } from './deepLinkFromNotification';
import { isBrazeNotification } from './isBrazeNotification';
import { openLink } from './openLink';
import { resetApplicationBadgeNumber } from './resetApplicationBadgeNumber';
import { trackedSearchLink } from './trackedSearchLink';

/** Milliseconds that the app needs to come to the front before it can follow a link. */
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
		handleError('NotificationHelper didTapNotification', error);
	}
}

/** The marketing service shows some of its links in a web view of its own. Payloads carry texts. */
function opensByItself(message: PushMessage): boolean {
	return isBrazeNotification(message) && String(message.data?.ab_use_webview) === 'true';
}
