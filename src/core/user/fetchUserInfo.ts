import { handleError } from '@/core/analytics/handleError';
import { updateUserID } from '@/core/analytics/updateUserID';
import { RequestType } from '@/core/backend/RequestType';
import { Router } from '@/core/backend/Router';
import { LocalDataStorage } from '@/core/storage/LocalDataStorage';
import { setCurrency } from './setCurrency';
import type { UserInfoResponse } from './UserInfoResponse';
import type { UserPreferences } from './UserPreferences';

/** Reads the user's record and keeps it. Never fails: `success` tells whether it was read. */
export async function fetchUserInfo(): Promise<UserInfoResponse> {
	try {
		const reply: UserInfoResponse = await Router.requestJSON(RequestType.USER_INFO);
		if (reply.success && reply.user) {
			keepUserInfo(reply.user, reply.code_length);
		}
		return reply;
	} catch (error) {
		handleError('RequestType.USER_INFO', error);
		return { success: false };
	}
}

function keepUserInfo(user: UserPreferences, codeLength: number | undefined): void {
	LocalDataStorage.setUserPreferences(user);
	LocalDataStorage.setCodeLength(codeLength);
	if (!user.pseudo) {
		LocalDataStorage.setIsAccountActivated(user.activated ?? false);
	}
	if (user.currency_code) {
		setCurrency(user.currency_code);
	}
	LocalDataStorage.setIsLoggedInWithTarvolin(!user.pseudo);
	updateUserID();
}
