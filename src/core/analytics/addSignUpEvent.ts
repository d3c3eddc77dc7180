import { forwardSignUp } from './ecommerce/socialEvents';
import { firebase } from './firebase';
import { addToLogStash, logToCrashlytics } from './logs';
import { setUserAttribute } from './setUserAttribute';

/** Only e-mail accounts are made in the app; the other methods sign in. */
export function addSignUpEvent(): void {
	const method = 'email';
	firebase().analytics.logEvent('sign_up', { method });
	setUserAttribute('account_type', method);
	logToCrashlytics('signup', { method });
	addToLogStash('signup', { method });
	forwardSignUp();
}
