import { reportError } from '@/core/errors/reportError';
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

/** Never fails. Anonymous sessions don't belong here. */
export async function saveAuthenticatedSessionToSecureStore(sessionId?: string | null) {
	try {
		if (sessionId === undefined || sessionId === null) await secureStore.removeItem(SESSION);
		else await secureStore.setItem(SESSION, sessionId);
	} catch (error) {
		reportError('SecureCredentialStorage.saveAuthenticatedSessionToSecureStore', error);
	}
}
