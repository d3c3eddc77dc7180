import { watchSession } from '@/core/storage/watchSession';
import type { ApiResponse } from './ApiResponse';
import type { FormRecord } from './encodeData';
import type { RequestType } from './operations';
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
	const isSameSession = watchSession();
	const response = await request(type, data, signal, query);
	const reply = readRecord(await response.text());
	// Whoever has signed in meanwhile stays so, whatever became of the session before.
	if (type === 'USER_INFO' && isSameSession()) validateAuthenticatedResponse(reply, openSignIn);
	return reply;
}

/** Engines quote what they can't read, and error reports must not carry pieces of replies. */
function readRecord(text: string): object {
	try {
		const reply: unknown = JSON.parse(text || '{}');
		if (typeof reply === 'object' && reply !== null) return reply;
	} catch {}
	throw new SyntaxError('The reply is not a JSON record');
}
