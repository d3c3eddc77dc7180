import { reportError } from '@/core/errors';
import { secureStore } from '@/platform/storage/secureStore';

const SESSION = 'tarvolin_session_id';

/** The id of the signed-in session, or null. If the store fails, the user is signed out. */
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
 * Stores the id, or removes it without one. Never call it with an anonymous session. Writes run one
 * after another, so that the last call wins.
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
