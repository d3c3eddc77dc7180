/*
 * Turns a message that arrives while the app is open into one shown inside the app. It is first
 * recorded as received, then shown as plain information or, if it has a link, as a question whose
 * OK button records the tap and opens the link.
 */
import { LocalizedStrings } from '@/l10n/LocalizedStrings';
import type { PushMessage } from '@/platform/contracts/Notifications';
import { notificationViews } from './askForPushPermission';
import { openLink } from './didTapNotification';
import {
	addNotificationAnalytics,
	deepLinkFromNotification,
	isBrazeNotification,
} from './notificationContents';

/**
 * Shows the message in the app, since the system shows no notification while the app is in the
 * foreground.
 */
export function didReceiveNotificationInForeground(message: PushMessage): void {
	const { title, body } = textsOf(message);
	// Without both texts there is nothing to show, so the message isn't counted as received
	// either.
	if (!title || !body) return;
	addNotificationAnalytics(message, 'receive', 'foreground');
	const link = deepLinkFromNotification(message);
	if (!link) {
		notificationViews()?.showInfo(title, body);
		return;
	}
	notificationViews()?.showOkCancel(title, body, {
		okButtonTitle: LocalizedStrings.alerts.showMe,
		okAction() {
			addNotificationAnalytics(message, 'tap');
			openLink(link);
		},
	});
}

function textsOf(message: PushMessage): { title?: string; body?: string } {
	const { data = {}, notification = {} } = message;
	// Marketing messages carry their texts in the data payload, whose values may have any type.
	return isBrazeNotification(message)
		? { title: textOf(data.t), body: textOf(data.a) }
		: notification;
}

function textOf(value: unknown): string | undefined {
	return typeof value === 'string' ? value : undefined;
}
