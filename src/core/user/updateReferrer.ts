import { handleError } from '@/core/analytics/handleError';
import type { ApiResponse } from '@/core/backend/ApiResponse';
import { Router } from '@/core/backend/Router';

/** Tells the backend whose link brought the user here. Fails, so that the caller can try again later. */
export async function updateReferrer(referrer_code: string): Promise<ApiResponse> {
	try {
		return await Router.requestJSON('USER_UPDATE_REFERRER', { referrer_code });
	} catch (error) {
		handleError('RequestType.USER_UPDATE_REFERRER', error);
		throw error;
	}
}
