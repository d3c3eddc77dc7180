import { isErrorResponse } from '@/core/backend/ApiResponse';
import { INVALID_SERVER_RESPONSES } from '@/core/backend/backendErrors';
import type { FormRecord } from '@/core/backend/encodeData';
import { Router } from '@/core/backend/Router';
import { BuildManifest } from '@/core/device/BuildManifest';
import { DeviceProfile } from '@/core/device/DeviceProfile';
import { reportError } from '@/core/errors';
import { getCurrentPosition, Options } from '@/core/location/Geolocation';
import { messaging } from '@/core/notifications/messaging';
import { LocalDataStorage } from '@/core/storage/LocalDataStorage';
import { permissions } from '@/platform/device/permissions';

/** Minimum time between two automatic uploads, in milliseconds. */
const pause = 10_000;

let lastUpload = 0;

/** Sends the device facts to the backend, unless they were sent a moment ago. */
export async function updateUserInfoIfNeeded(): Promise<void> {
	if (Date.now() - lastUpload > pause) await updateUserInfo();
}

export async function updateUserInfo(): Promise<void> {
	if (!LocalDataStorage.getSessionID()) return;
	lastUpload = Date.now();
	try {
		const reply = await Router.requestJSON('USER_UPDATE_INFO', await gatherDeviceFacts());
		if (isErrorResponse(reply)) throw new Error(reply.message);
	} catch (error) {
		if (isRefusal(error)) {
			lastUpload = 0;
			reportError('RequestType.USER_UPDATE_INFO', error);
		}
	}
}

/** False for a missing connection or session, where trying again at once would fail as well. */
function isRefusal(error: unknown): boolean {
	const message = error instanceof Error ? error.message : '';
	return ![
		...INVALID_SERVER_RESPONSES,
		'Aborted',
		"sessionId is required but it doesn't exist.",
	].includes(message);
}

/** Any other status means that the user hasn't answered yet. */
const trackingAnswers: Record<string, boolean> = { granted: true, blocked: false };

const noAnswer = () => undefined;

/** Facts about the device for the backend. Those that can't be read are left out. */
async function gatherDeviceFacts(): Promise<FormRecord> {
	const [pushPermission, token, trackingPermission] = await Promise.all([
		messaging().getPermission().catch(noAnswer),
		messaging().getToken().catch(noAnswer),
		permissions.check('tracking').catch(noAnswer),
	]);
	const position = await getCurrentPosition(Options.accurate).catch(noAnswer);
	return {
		platform: DeviceProfile.platform,
		device_model: DeviceProfile.model,
		app_version: BuildManifest.version,
		timezone: DeviceProfile.timezone,
		locale: DeviceProfile.currentLocale,
		location_enabled: LocalDataStorage.getIsLocationEnabled() ? 1 : 0,
		latitude: position?.lat,
		longitude: position?.lng,
		enableHighAccuracy: position?.enableHighAccuracy,
		location_accuracy: position?.accuracy,
		push_enabled: pushPermission && (pushPermission === 'authorized' ? 1 : 0),
		fcm_token: token || undefined,
		advertiser_tracking_enabled: trackingAnswers[trackingPermission ?? ''],
	};
}
