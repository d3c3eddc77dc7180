import { handleError } from '@/core/analytics/handleError';
import { localNotifications } from '@/platform/localNotifications';

/** Lets the system ask for permission to notify; nobody waits for the answer. */
export function requestPushPermission(): void {
	localNotifications
		.requestPermission()
		.catch((error) => handleError('requestPushPermission', error));
}
