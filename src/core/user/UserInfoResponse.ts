import type { ApiResponse } from '@/core/backend/ApiResponse';
import type { UserPreferences } from './UserPreferences';

export type UserInfoResponse = ApiResponse & {
	user?: UserPreferences;
	/** Digits of the account activation code. */
	code_length?: number;
};
