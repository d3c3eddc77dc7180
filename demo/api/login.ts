import { text } from '../fields';
import type { Operation } from '../Operation';
import { signedInUser, startSession } from '../sessions';

/** Any address signs in. Without one it is the anonymous session that the app takes at its first start. */
export const POST: Operation = ({ fields, context }) => {
	const isAnonymous = Object.keys(fields).length === 0;
	if (isAnonymous) {
		return { success: true, sessionId: startSession(context, { pseudo: true }).id };
	}
	if (text(fields.password, 'token').length < 5) {
		return { success: false, message: 'The e-mail address or the password is wrong.' };
	}
	const user = signedInUser(text(fields.id, 'traveler@example.com'));
	return { success: true, sessionId: startSession(context, user).id, user };
};
