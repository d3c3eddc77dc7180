/*
 * Collects the device, permission and location values for the backend into one flat record.
 * Permissions and the push token are read first, then the position, and a rejected read becomes
 * undefined instead of failing the whole record.
 */
import type { FormRecord } from '@/core/backend/encodeData';
import { BuildManifest } from '@/core/device/BuildManifest';
import { DeviceProfile } from '@/core/device/DeviceProfile';
import { getCurrentPosition } from '@/core/location/getCurrentPosition';
import { Options } from '@/core/location/Options';
import { messaging } from '@/core/notifications/messaging';
import { LocalDataStorage } from '@/core/storage/LocalDataStorage';
import { permissions } from '@/platform/permissions';

/** Any other status means that the user hasn't been asked. */
const trackingAnswers: Record<string, boolean> = { granted: true, blocked: false };

const noAnswer = () => undefined;

/** What the backend wants to know of the device. What can't be read is left out. */
export async function gatherDeviceFacts(): Promise<FormRecord> {
	// Each promise has its own `catch`, since a single rejection would make `Promise.all` reject
	// and lose the other two answers.
	const [pushPermission, token, trackingPermission] = await Promise.all([
		messaging().getPermission().catch(noAnswer),
		messaging().getToken().catch(noAnswer),
		permissions.check('tracking').catch(noAnswer),
	]);
	const position = await getCurrentPosition(Options.accurate).catch(noAnswer);
	// `push_enabled` has three outcomes: 1 for "authorized", 0 for another status, and undefined
	// if the permission couldn't be read.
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
