import type { ApiResponse } from './ApiResponse';
import type { FormRecord } from './encodeData';
import type { RequestType } from './RequestType';
import { request } from './request';
import { validateAuthenticatedResponse } from './validateAuthenticatedResponse';

type Extras = {
	/** Stands in the address beside a body. */
	query?: FormRecord;
	/** Called when the session turns out to be over and the user has to sign in again. */
	openSignIn?: () => void;
};

/**
 * Sends one operation and reads its reply. A reply with `success` false is a completed call: callers
 * test it. Any field of `Reply` may be missing, in a failed reply nearly all are.
 */
export async function requestJSON<Reply extends object = object>(
	type: RequestType,
	data?: FormRecord,
	signal?: AbortSignal,
	{ query, openSignIn }: Extras = {},
): Promise<ApiResponse & Partial<Reply>> {
	const response = await request(type, data, signal, query);
	const reply = JSON.parse((await response.text()) || '{}');
	if (typeof reply !== 'object' || reply === null) throw new SyntaxError(`${type}: no record`);
	if (type === 'USER_INFO') validateAuthenticatedResponse(reply, openSignIn);
	return reply;
}
