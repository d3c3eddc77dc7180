import type { LeaveReason } from '@/core/constants/topics';
import { reportError } from '@/core/errors';
import { LocalDataStorage, watchSession } from '@/core/storage/LocalDataStorage';
import type { ApiResponse } from './ApiResponse';
import type { FormRecord } from './encodeData';
import type { RequestType } from './operations';
import { request } from './request';
import { textOf } from './sentValues';
import { isSessionHandedOver } from './sessionHandOver';

type Extras = {
	/** Added to the address of a request that has a body. */
	query?: FormRecord;
	/** Called when the session has ended and the user has to sign in again. */
	openSignIn?: () => void;
};

/**
 * Sends one operation and reads its reply. A reply with `success` false doesn't throw: callers
 * check it, mostly with `acceptReply`. Any field of `Reply` may be missing, especially in a failed
 * reply.
 */
export async function requestJSON<Reply extends object = object>(
	type: RequestType,
	data?: FormRecord,
	signal?: AbortSignal,
	{ query, openSignIn }: Extras = {},
): Promise<ApiResponse & Partial<Reply>> {
	const isSameSession = watchSession();
	const isKnown = await isSessionHandedOver(type);
	const response = await request(type, data, signal, query);
	const reply = readRecord(await response.text());
	// Keep the user signed in if the session changed during the request, or if the backend didn't
	// know the session yet.
	if (type === 'USER_INFO' && isKnown && isSameSession())
		validateAuthenticatedResponse(reply, openSignIn);
	return reply;
}

/** The parser's own error quotes the text, and error reports must not contain parts of replies. */
function readRecord(text: string): object {
	try {
		const reply: unknown = JSON.parse(text || '{}');
		if (typeof reply === 'object' && reply !== null) return withReadableWords(reply);
	} catch {}
	throw new SyntaxError('The reply is not a JSON record');
}

/** Messages are shown to travellers, but some backends send them as records or lists. */
function withReadableWords(reply: object): object {
	for (const name of ['message', 'message_localized', 'reason']) {
		if (name in reply) Reflect.set(reply, name, textOf(Reflect.get(reply, name)));
	}
	return reply;
}

type SessionOwner = {
	isLoggedIn(): boolean;
	logout(reason: LeaveReason): void;
	/** Starts an anonymous session. Resolves when the request has ended, even if it failed. */
	pseudoLogin(): Promise<void>;
};

let user: SessionOwner | undefined;

/** Called by the entry point before any request, since this module can't import `User`. */
export function setUser(owner: SessionOwner) {
	user = owner;
}

/** A refused USER_INFO means that the session has ended: continue with an anonymous one. */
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
