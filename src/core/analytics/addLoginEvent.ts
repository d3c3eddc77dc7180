/*
 * Reports a sign-in with its method, which also becomes the account_type of the user and goes into
 * both logs.
 */
import { firebase } from './firebase';
import { addToLogStash, logToCrashlytics } from './logs';
import { setUserAttribute } from './setUserAttribute';

export type SignInMethod = 'email' | 'facebook' | 'apple' | 'google' | 'tiktok';

export function addLoginEvent(method: SignInMethod): void {
	firebase().analytics.logEvent('login', { method });
	setUserAttribute('account_type', method);
	logToCrashlytics('login', { method });
	addToLogStash('login', { method });
}
