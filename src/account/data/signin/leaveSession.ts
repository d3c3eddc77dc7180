import { Router } from '@/core/backend/Router';
import { buildSettings } from '@/core/constants/buildSettings';
import type { Departure } from '@/core/constants/topics';
import { reportError } from '@/core/errors';
import { User } from '@/core/user/User';
import { cookies } from '@/platform/cookies';

/** Forgets who has used the app, which goes on with an anonymous session. */
export async function leaveSession(reason?: Departure): Promise<void> {
	try {
		// First: open screens read anew as soon as the user has gone, and the backend may not know of that yet.
		await cookies.set(buildSettings.webSiteOrigin, {
			name: 'session',
			value: '',
			domain: buildSettings.webDomain,
			path: '/',
			expires: '1970-01-01',
		});
	} catch (error) {
		reportError('leaveSession', error);
	}
	User.logout(reason);
	User.pseudoLogin();
}

/** Signs out, here and at the backend. */
export async function signOut(): Promise<void> {
	try {
		await Router.requestJSON('AUTH_LOGOUT');
	} catch (error) {
		reportError('RequestType.AUTH_LOGOUT', error);
	}
	await leaveSession();
}
