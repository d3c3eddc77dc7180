import { reportError } from '@/core/errors/reportError';
import { LocalDataStorage } from '@/core/storage/LocalDataStorage';
import type { ApiResponse } from './ApiResponse';

type SessionOwner = {
	isLoggedIn(): boolean;
	logout(): void;
	/** Takes an anonymous session; settles when its request has ended, however it ended. */
	pseudoLogin(): Promise<void>;
};

let user: SessionOwner | undefined;

/** The user stands above the backend and is put in here by the entry point, before any request. */
export function setUser(owner: SessionOwner) {
	user = owner;
}

/** A failed user-info reply means that the session is over: the app goes on with an anonymous one. */
export function validateAuthenticatedResponse(reply: ApiResponse, openSignIn?: () => void) {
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
	owner.logout();
	await owner.pseudoLogin();
	if (!owner.isLoggedIn()) openSignIn?.();
}
