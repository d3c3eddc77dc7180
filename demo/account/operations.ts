import { text } from '../fields';
import type { Operations } from '../Operation';
import { putSessionCookie } from '../sessions';
import { tripOperations } from './bookings';
import { alertOperations } from './priceAlerts';
import { profileOperations } from './profile';
import { signInOperations } from './signIn';
import { travelerOperations } from './travelers';

/** The in-app browser sends the address as Base64, the app itself as plain text. */
function addressIn(next: string, origin: string): URL | undefined {
	const candidates = [next, Buffer.from(next, 'base64').toString()];
	const address = candidates.find((one) => /^https?:\/\//.test(one)) ?? origin;
	return URL.canParse(address) ? new URL(address) : undefined;
}

export const accountOperations: Operations = {
	'GET user_info.php': ({ session }) =>
		session
			? { success: true, code_length: session.account.codeLength, user: session.account.user }
			: { success: false, message: "sessionId is required but it doesn't exist." },

	/** The app sends device facts, push tokens, the currency and more one at a time. */
	'POST user_info.php': ({ fields, session }) => {
		if (!session) return { success: false, message: 'Unknown session' };
		if (text(fields.username) === 'taken') return { success: false, message: 'Somebody has it.' };
		Object.assign(session.account.user, fields);
		return { success: true };
	},

	'GET redirect.php': ({ fields, context }) => {
		const { origin } = new URL(context.req.url);
		const address = addressIn(text(fields.next), origin);
		if (!address) return context.json({ success: false, message: 'Where to?' }, 400);
		if (text(fields.session)) putSessionCookie(context, text(fields.session));
		return context.redirect(address.href);
	},

	/** Sent by "Support" in the account's menu. */
	'POST feedback.php': ({ fields }) => ({ success: text(fields.message) !== '' }),

	...signInOperations,
	...profileOperations,
	...travelerOperations,
	...alertOperations,
	...tripOperations,
};
