/*
 * Sends single facts about the user or device to the backend, each under its own request type. The
 * exported functions only build the data; `report` sends it and passes a failure to `handleError`,
 * so callers aren't told whether the update arrived.
 */
import { handleError } from '@/core/analytics/handleError';
import type { FormRecord } from '@/core/backend/encodeData';
import type { RequestType } from '@/core/backend/operations';
import { Router } from '@/core/backend/Router';
import { DeviceProfile } from '@/core/device/DeviceProfile';

/** Tells the backend the currency of the account; the one that is shown is set with `setCurrency`. */
export function updateCurrency(currency_code: string): Promise<void> {
	return report('USER_UPDATE_CURRENCY', { currency_code });
}

export function updateFcmToken(fcm_token: string): Promise<void> {
	return report('USER_UPDATE_FCM_TOKEN', { platform: DeviceProfile.platform, fcm_token });
}

export function updateAppTrackingTransparencyStatus(isAllowed: boolean): Promise<void> {
	return report('USER_UPDATE_ATT', { advertiser_tracking_enabled: isAllowed });
}

async function report(type: RequestType, data: FormRecord): Promise<void> {
	try {
		// The `await` keeps a rejection inside this `try`; returning the promise directly would
		// bypass the `catch`.
		await Router.requestJSON(type, data);
	} catch (error) {
		handleError(`RequestType.${type}`, error);
	}
}
