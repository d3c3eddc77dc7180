import { Router } from '@/core/backend/Router';
import { ConfigUpdateHelper } from '@/core/config/ConfigUpdateHelper';
import { DeviceProfile } from '@/core/device/DeviceProfile';
import { reportError } from '@/core/errors';
import { requestPushPermission } from '@/core/notifications/askForPushPermission';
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

/** The backend answers a new push token with a user id of the engagement service, which the features hold. */
export async function updatePushToken(push_token: string): Promise<void> {
	try {
		await Router.requestJSON('USER_UPDATE_APNS', {
			platform: DeviceProfile.platform,
			push_token,
		});
	} catch (error) {
		reportError('RequestType.USER_UPDATE_APNS', error);
		return;
	}
	await ConfigUpdateHelper.refresh();
	updateBrazeID(false);
}
