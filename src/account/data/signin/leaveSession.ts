import { Router } from '@/core/backend/Router';
import { buildSettings } from '@/core/constants/buildSettings';
import { reportError } from '@/core/errors';
import { User } from '@/core/user/User';
import { cookies } from '@/platform/cookies';

/** Forgets who has used the app, and goes on with an anonymous session. */
export async function leaveSession(): Promise<void> {
	User.logout();
	try {
		// A backend that couldn't be told of the end would take what comes next for the old user's.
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
	await User.pseudoLogin();
}

/** Signs out, here and at the backend. Completes when the app has forgotten the user. */
export async function signOut(): Promise<void> {
	try {
		await Router.requestJSON('AUTH_LOGOUT');
	} catch (error) {
		reportError('RequestType.AUTH_LOGOUT', error);
	}
	leaveSession();
}
