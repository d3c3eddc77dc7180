import { Router } from '@/core/backend/Router';
import { ConfigUpdateHelper } from '@/core/config/ConfigUpdateHelper';
import { DeviceProfile } from '@/core/device/DeviceProfile';
import { reportError } from '@/core/errors';
import { requestPushPermission } from '@/core/notifications/askForPushPermission';
import { LocalDataStorage } from '@/core/storage/LocalDataStorage';
import { customerEngagement } from '@/platform/services/customerEngagement';

/** Milliseconds that the engagement service needs to start. */
const startTime = 1_000;

let wasAsked = false;

/** Starts the engagement service, if the backend has sent an id for this user. */
export function updateBrazeID(askForPermission = true): void {
	if (!LocalDataStorage.getBrazeUserID()) return;
	customerEngagement.start();
	setTimeout(() => {
		// Read again, since the user may have signed out meanwhile.
		const id = LocalDataStorage.getBrazeUserID();
		if (!id) return;
		customerEngagement.setUserId(id);
		// On Android, answering the question counts as a return to the app, which would ask again.
		if (!askForPermission || (DeviceProfile.isAndroid && wasAsked)) return;
		wasAsked = true;
		requestPushPermission();
	}, startTime);
}

/**
 * Sends a new push token, then refreshes the features, which now contain the user's id at the
 * engagement service.
 */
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
