import type { Departure } from '@/core/constants/topics';
import { reportError } from '@/core/errors';
import { LocalDataStorage, watchSession } from '@/core/storage/LocalDataStorage';
import type { ApiResponse } from './ApiResponse';
import type { FormRecord } from './encodeData';
import type { RequestType } from './operations';
import { request } from './request';
import { isSessionHandedOver } from './sessionHandOver';

type Extras = {
	/** Stands in the address beside a body. */
	query?: FormRecord;
	/** Called when the session turns out to be over and the user has to sign in again. */
	openSignIn?: () => void;
};

/**
 * Sends one operation and reads its reply. A reply with `success` false is a completed call: callers
 * test it, mostly with `acceptReply`. Any field of `Reply` may be missing, in a failed reply nearly all are.
 */
export async function requestJSON<Reply extends object = object>(
	type: RequestType,
	data?: FormRecord,
	signal?: AbortSignal,
	{ query, openSignIn }: Extras = {},
): Promise<ApiResponse & Partial<Reply>> {
	const isSameSession = watchSession();
	const isKnown = await isSessionHandedOver();
	const response = await request(type, data, signal, query);
	const reply = readRecord(await response.text());
	// Whoever has signed in meanwhile stays so, whatever became of the session before, and so does
	// someone of whom the backend hasn't heard yet.
	if (type === 'USER_INFO' && isKnown && isSameSession())
		validateAuthenticatedResponse(reply, openSignIn);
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

type SessionOwner = {
	isLoggedIn(): boolean;
	logout(reason: Departure): void;
	/** Takes an anonymous session; settles when its request has ended, however it ended. */
	pseudoLogin(): Promise<void>;
};

let user: SessionOwner | undefined;

/** The user stands above the backend and is put in here by the entry point, before any request. */
export function setUser(owner: SessionOwner) {
	user = owner;
}

/** A failed user-info reply means that the session is over: the app goes on with an anonymous one. */
function validateAuthenticatedResponse(reply: ApiResponse, openSignIn?: () => void) {
	if (reply.success !== false) return true;
	if (reply.message !== "sessionId is required but it doesn't exist.") {
		reportError(`validateAuthenticatedResponse: ${JSON.stringify(reply)}`);
	}
	if (user && LocalDataStorage.shouldValidateSession()) {
		LocalDataStorage.setInvalidSessionTimestamp();
		replaceSession(user, openSignIn);
	}
	return false;
}

async function replaceSession(owner: SessionOwner, openSignIn?: () => void) {
	owner.logout('expired');
	await owner.pseudoLogin();
	if (!owner.isLoggedIn()) openSignIn?.();
}
