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
import { permissions } from '@/platform/permissions';

/** Milliseconds between two uploads that nobody asked for expressly. */
const pause = 10_000;

let lastUpload = 0;

/** Tells the backend about this device, unless it was told a moment ago. */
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

/** Without a connection or a session, asking again at once would end the same way. */
function isRefusal(error: unknown): boolean {
	const message = error instanceof Error ? error.message : '';
	return ![
		...INVALID_SERVER_RESPONSES,
		'Aborted',
		"sessionId is required but it doesn't exist.",
	].includes(message);
}

/** Any other status means that the user hasn't been asked. */
const trackingAnswers: Record<string, boolean> = { granted: true, blocked: false };

const noAnswer = () => undefined;

/** What the backend wants to know of the device. What can't be read is left out. */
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
