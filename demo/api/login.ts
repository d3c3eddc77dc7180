import { text } from '../fields';
import type { Operation } from '../Operation';
import { startSession } from '../sessions';

/** Any address signs in. Without one it is the anonymous session that the app takes at its first start. */
export const POST: Operation = ({ fields, context }) => {
	const isAnonymous = Object.keys(fields).length === 0;
	if (!isAnonymous && text(fields.password, 'token').length < 5) {
		return { success: false, message: 'The e-mail address or the password is wrong.' };
	}
	const email = isAnonymous ? '' : text(fields.id, 'traveler@example.com');
	const session = startSession(context, email);
	return { success: true, sessionId: session?.id, user: session?.user };
};
