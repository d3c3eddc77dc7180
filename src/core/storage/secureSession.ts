import { reportError } from '@/core/errors';
import { secureStore } from '@/platform/secureStore';

const SESSION = 'tarvolin_session_id';

/** The id of the signed-in session, or null; a store that fails leaves the user signed out, not stuck. */
export async function restoreSessionFromSecureStore(): Promise<string | null> {
	try {
		return await secureStore.getItem(SESSION);
	} catch (error) {
		reportError('SecureCredentialStorage.restoreSessionFromSecureStore', error);
		return null;
	}
}

let lastWrite: Promise<void> = Promise.resolve();

/**
 * Without an id the kept one is removed; anonymous sessions don't belong here. Writes run one after
 * another, so that the last call decides what the store holds.
 */
export function saveAuthenticatedSessionToSecureStore(sessionId?: string): void {
	lastWrite = lastWrite
		.then(() =>
			sessionId ? secureStore.setItem(SESSION, sessionId) : secureStore.removeItem(SESSION),
		)
		.catch((error) =>
			reportError('SecureCredentialStorage.saveAuthenticatedSessionToSecureStore', error),
		);
}
