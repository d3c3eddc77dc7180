/*
 * Sets the app's badge to zero without waiting for it, unless `avoidGMS` holds; failures are only
 * reported.
 */
import { handleError } from '@/core/analytics/handleError';
import { avoidGMS } from '@/core/device/avoidGMS';
import { localNotifications } from '@/platform/localNotifications';

export function resetApplicationBadgeNumber(): void {
	if (!avoidGMS()) {
		localNotifications
			.setBadge(0)
			.catch((error) => handleError('resetApplicationBadgeNumber', error));
	}
}
