import { handleError } from '@/core/analytics/handleError';
import { updateUserID } from '@/core/analytics/updateUserID';
import type { ApiResponse } from '@/core/backend/ApiResponse';
import { Router } from '@/core/backend/Router';
import { LocalDataStorage } from '@/core/storage/LocalDataStorage';
import { watchSession } from '@/core/storage/watchSession';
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
		handleError('RequestType.USER_INFO', error);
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
