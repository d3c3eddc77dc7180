import { handleError } from '@/core/analytics/handleError';
import { Router } from '@/core/backend/Router';
import { ConfigUpdateHelper } from '@/core/config/ConfigUpdateHelper';
import { DeviceProfile } from '@/core/device/DeviceProfile';
import { updateBrazeID } from './updateBrazeID';

/** The backend answers a new push token with a user id of the engagement service, which the features hold. */
export async function updatePushToken(push_token: string): Promise<void> {
	try {
		await Router.requestJSON('USER_UPDATE_APNS', {
			platform: DeviceProfile.platform,
			push_token,
		});
	} catch (error) {
		handleError('RequestType.USER_UPDATE_APNS', error);
		return;
	}
	await ConfigUpdateHelper.refresh();
	updateBrazeID(false);
}
