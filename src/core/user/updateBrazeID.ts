import { requestPushPermission } from '@/core/notifications/requestPushPermission';
import { LocalDataStorage } from '@/core/storage/LocalDataStorage';
import { customerEngagement } from '@/platform/customerEngagement';

/** Milliseconds that the engagement service needs to start. */
const startTime = 1_000;

/** Starts the engagement service for this user, if the backend has given them an id there. */
export function updateBrazeID(askForPermission = true): void {
	if (!LocalDataStorage.getBrazeUserID()) return;
	customerEngagement.start();
	setTimeout(() => {
		// Read again: the user may have signed out in the meantime.
		const id = LocalDataStorage.getBrazeUserID();
		if (!id) return;
		customerEngagement.setUserId(id);
		if (askForPermission) requestPushPermission();
	}, startTime);
}
