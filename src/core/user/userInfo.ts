import { updateUserID } from '@/core/analytics/userAttributes';
import { type ApiResponse, isErrorResponse } from '@/core/backend/ApiResponse';
import { getErrorStatus } from '@/core/backend/backendErrors';
import type { FormRecord } from '@/core/backend/encodeData';
import type { RequestType } from '@/core/backend/operations';
import { Router } from '@/core/backend/Router';
import { numberOf } from '@/core/backend/sentValues';
import { DeviceProfile } from '@/core/device/DeviceProfile';
import { reportError } from '@/core/errors';
import { LocalDataStorage, watchSession } from '@/core/storage/LocalDataStorage';
import { replyOrder } from './replyOrder';
import { keepUser } from './session';
import { setCurrency } from './setCurrency';
import { readUser, type UserPreferences } from './UserPreferences';

export type UserInfoResponse = ApiResponse & {
	user?: UserPreferences;
	/** Number of digits in the account activation code. */
	code_length?: number;
	/** The backend refused the request. After a lost connection, the session may still be valid. */
	isRefused?: boolean;
};

const startRequest = replyOrder();

/**
 * Fetches and stores the user's record. Never rejects: `success` tells whether it worked.
 * `openSignIn` is called if the session has ended.
 */
export async function fetchUserInfo(openSignIn?: () => void): Promise<UserInfoResponse> {
	const isSameSession = watchSession();
	const { currency_code: currency } = LocalDataStorage.getUserCurrency();
	const isNewest = startRequest();
	try {
		const reply = await Router.requestJSON<UserInfoResponse>('USER_INFO', undefined, undefined, {
			openSignIn,
		});
		const isRefused = isErrorResponse(reply);
		const user = reply.user && readUser(reply.user);
		const code_length = numberOf(reply.code_length);
		if (!isRefused && user && isSameSession() && isNewest()) {
			// A slow reply must not undo the user's choice of another currency.
			const isCurrencyNew = LocalDataStorage.getUserCurrency().currency_code !== currency;
			keepUserInfo(user, code_length);
			if (unsentCurrency?.isSameSession()) updateCurrency(unsentCurrency.code);
			else if (user.currency_code && !isCurrencyNew) setCurrency(user.currency_code);
		}
		return { ...reply, user, code_length, isRefused };
	} catch (error) {
		reportError('RequestType.USER_INFO', error);
		return { success: false, isRefused: (getErrorStatus(error) ?? 500) < 500 };
	}
}

function keepUserInfo(user: UserPreferences, codeLength: number | undefined): void {
	keepUser(user);
	LocalDataStorage.setCodeLength(codeLength);
	updateUserID();
}

/**
 * Stores the home airport that the backend has just saved. Reads the record afterwards: a slower
 * reply would bring the earlier airport back, and a new user may have no record yet.
 */
export function keepHomeAirport(airport: string): void {
	const record = LocalDataStorage.getUserPreferences();
	if (record) LocalDataStorage.setUserPreferences({ ...record, airport });
	fetchUserInfo();
}

/** The user's choice until the backend has it. The record still contains the currency before. */
let unsentCurrency: { code: string; isSameSession: () => boolean } | undefined;

/**
 * Changes the currency of the account. After a failure, `fetchUserInfo` sends it again. The
 * displayed one is changed with `setCurrency`.
 */
export async function updateCurrency(code: string): Promise<void> {
	const choice = { code, isSameSession: watchSession() };
	unsentCurrency = choice;
	try {
		await Router.requestJSON('USER_UPDATE_CURRENCY', { currency_code: code });
		if (unsentCurrency === choice) unsentCurrency = undefined;
	} catch (error) {
		reportError('RequestType.USER_UPDATE_CURRENCY', error);
	}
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

/**
 * Tells the backend whose referral link led the user here. Rejects on failure, so that the caller
 * can try again later.
 */
export async function updateReferrer(referrer_code: string): Promise<ApiResponse> {
	try {
		return await Router.requestJSON('USER_UPDATE_REFERRER', { referrer_code });
	} catch (error) {
		reportError('RequestType.USER_UPDATE_REFERRER', error);
		throw error;
	}
}
