/*
 * Opens a link through the registered views and reports failures; without views nothing happens.
 */
import { handleError } from '@/core/analytics/handleError';
import { notificationViews } from './notificationViews';

export function openLink(link: string): void {
	notificationViews()
		?.openLink(link)
		.catch((error) => handleError('NotificationHelper openLink', error));
}
