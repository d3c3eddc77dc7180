import { text } from '../fields';
import type { Operations } from '../Operation';
import { putSessionCookie, startSession } from '../sessions';
import { alertOperations } from './priceAlerts';

/** The address comes as Base64 from the in-app browser and plainly when the app restores a session. */
function addressIn(next: string, origin: string): URL | undefined {
	const candidates = [next, Buffer.from(next, 'base64').toString()];
	const address = candidates.find((one) => /^https?:\/\//.test(one)) ?? origin;
	return URL.canParse(address) ? new URL(address) : undefined;
}

export const accountOperations: Operations = {
	/** Any address signs in. Without one it is the anonymous session that the app takes at its first start. */
	'POST login.php': ({ fields, context }) => {
		const isAnonymous = Object.keys(fields).length === 0;
		if (!isAnonymous && text(fields.password, 'token').length < 5) {
			return { success: false, message: 'The e-mail address or the password is wrong.' };
		}
		const email = isAnonymous ? '' : text(fields.id, 'traveler@example.com');
		const session = startSession(context, email);
		return { success: true, sessionId: session?.id, user: session?.user };
	},

	'GET user_info.php': ({ session }) =>
		session
			? { success: true, code_length: 6, user: session.user }
			: { success: false, message: "sessionId is required but it doesn't exist." },

	/** Device facts, push tokens, the currency and more come here one by one: whatever is sent is kept. */
	'POST user_info.php': ({ fields, session }) => {
		if (!session) return { success: false, message: 'Unknown session' };
		Object.assign(session.user, fields);
		return { success: true };
	},

	'POST profile.php': ({ fields: { action, ...changes }, session }) => {
		if (!session || action !== 'save') return { success: false, message: 'Nothing was saved.' };
		Object.assign(session.user, changes);
		return { success: true };
	},

	'GET redirect.php': ({ fields, context }) => {
		const { origin } = new URL(context.req.url);
		const address = addressIn(text(fields.next), origin);
		if (!address) return context.json({ success: false, message: 'Where to?' }, 400);
		if (text(fields.session)) putSessionCookie(context, text(fields.session));
		return context.redirect(address.href);
	},

	...alertOperations,
};
