import { Router } from '@/core/backend/Router';
import { buildSettings } from '@/core/constants/buildSettings';
import type { LeaveReason } from '@/core/constants/topics';
import { reportError } from '@/core/errors';
import { User } from '@/core/user/User';
import { cookies } from '@/platform/network/cookies';

/** Signs out on this device only, and continues with an anonymous session. */
export async function leaveSession(reason?: LeaveReason): Promise<void> {
	try {
		// Comes first, because open screens refetch as soon as the user is signed out, and the backend
		// may still accept the old cookie.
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

/** Signs out on the backend and on this device. */
export async function signOut(): Promise<void> {
	try {
		await Router.requestJSON('AUTH_LOGOUT');
	} catch (error) {
		reportError('RequestType.AUTH_LOGOUT', error);
	}
	await leaveSession();
}
