/*
 * Records in analytics that a notification was received or tapped, along with its sender and
 * whether it has a link. Without an `appState` the `app_state` property is left out entirely, not
 * sent as undefined.
 */
import { addEvent } from '@/core/analytics/addEvent';
import type { PushMessage } from '@/platform/contracts/PushMessage';
import { deepLinkFromNotification } from './deepLinkFromNotification';
import { isBrazeNotification } from './isBrazeNotification';

export function addNotificationAnalytics(
	message: PushMessage,
	action: 'tap' | 'receive',
	appState?: 'foreground' | 'background',
): void {
	addEvent(action === 'receive' ? 'notification_received' : 'notification_tapped', undefined, {
		notification_type: isBrazeNotification(message) ? 'braze' : 'firebase',
		has_deeplink: deepLinkFromNotification(message) !== undefined,
		...(appState && { app_state: appState }),
	});
}
