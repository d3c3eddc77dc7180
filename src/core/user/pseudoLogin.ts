import { handleError } from '@/core/analytics/handleError';
import { updateUserID } from '@/core/analytics/updateUserID';
import { Router } from '@/core/backend/Router';
import { LocalDataStorage } from '@/core/storage/LocalDataStorage';
import { updateUserInfo } from './updateUserInfo';

let running: AbortController | undefined;

/** A slow anonymous login must not replace the session of someone who has signed in meanwhile. */
export function cancelPseudoLogin(): void {
	running?.abort();
}

/**
 * Takes an anonymous session. Never fails: without one, the next return to the app tries again.
 * The secure store stays as it is: what couldn't be read there at this start may be read at the next.
 */
export async function pseudoLogin(): Promise<void> {
	cancelPseudoLogin();
	const request = new AbortController();
	running = request;
	try {
		const reply = await Router.requestJSON<{ sessionId: string }>(
			'AUTH_PSEUDO_LOGIN',
			undefined,
			request.signal,
		);
		if (reply.success && !request.signal.aborted) {
			LocalDataStorage.setSessionID(reply.sessionId);
			updateUserID();
			updateUserInfo();
		}
	} catch (error) {
		handleError('RequestType.AUTH_PSEUDO_LOGIN', error);
	}
}
