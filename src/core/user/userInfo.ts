import { updateUserID } from '@/core/analytics/userAttributes';
import { INVALID_SERVER_RESPONSES } from '@/core/backend/backendErrors';
import type { FormRecord } from '@/core/backend/encodeData';
import type { RequestType } from '@/core/backend/operations';
import { Router } from '@/core/backend/Router';
import { BuildManifest } from '@/core/device/BuildManifest';
import { DeviceProfile } from '@/core/device/DeviceProfile';
import { reportError } from '@/core/errors';
import { getCurrentPosition, Options } from '@/core/location/Geolocation';
import { messaging } from '@/core/notifications/messaging';
import { LocalDataStorage, watchSession } from '@/core/storage/LocalDataStorage';
import { permissions } from '@/platform/permissions';
import type { ApiResponse } from '../backend/ApiResponse';
import { setCurrency } from './setCurrency';
import type { UserPreferences } from './UserPreferences';

export type UserInfoResponse = ApiResponse & {
	user?: UserPreferences;
	/** Digits of the account activation code. */
	code_length?: number;
};

/**
 * Reads the user's record and keeps it. Never fails: `success` tells whether it was read.
 * `openSignIn` is called when the session turns out to be over.
 */
export async function fetchUserInfo(openSignIn?: () => void): Promise<UserInfoResponse> {
	const isSameSession = watchSession();
	try {
		const reply = await Router.requestJSON<UserInfoResponse>('USER_INFO', undefined, undefined, {
			openSignIn,
		});
		if (reply.success && reply.user && isSameSession()) keepUserInfo(reply.user, reply.code_length);
		return reply;
	} catch (error) {
		reportError('RequestType.USER_INFO', error);
		return { success: false };
	}
}

function keepUserInfo(user: UserPreferences, codeLength: number | undefined): void {
	LocalDataStorage.setUserPreferences(user);
	LocalDataStorage.setCodeLength(codeLength);
	if (!user.pseudo) LocalDataStorage.setIsAccountActivated(user.activated ?? false);
	if (user.currency_code) setCurrency(user.currency_code);
	LocalDataStorage.setIsLoggedInWithTarvolin(!user.pseudo);
	updateUserID();
}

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
		if (!reply.success) throw new Error(reply.message);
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
		await Router.requestJSON(type, data);
	} catch (error) {
		reportError(`RequestType.${type}`, error);
	}
}

/** Tells the backend whose link brought the user here. Fails, so that the caller can try again later. */
export async function updateReferrer(referrer_code: string): Promise<ApiResponse> {
	try {
		return await Router.requestJSON('USER_UPDATE_REFERRER', { referrer_code });
	} catch (error) {
		reportError('RequestType.USER_UPDATE_REFERRER', error);
		throw error;
	}
}
