import { text } from '../fields';
import type { Operation } from '../Operation';
import { putSessionCookie } from '../sessions';

/** The address comes as Base64 from the in-app browser and plainly when the app restores a session. */
function addressIn(next: string, origin: string): URL | undefined {
	const candidates = [next, Buffer.from(next, 'base64').toString()];
	const address = candidates.find((one) => /^https?:\/\//.test(one)) ?? origin;
	return URL.canParse(address) ? new URL(address) : undefined;
}

export const GET: Operation = ({ fields, context }) => {
	const { origin } = new URL(context.req.url);
	const address = addressIn(text(fields.next), origin);
	if (!address) return context.json({ success: false, message: 'Where to?' }, 400);
	if (text(fields.session)) putSessionCookie(context, text(fields.session));
	return context.redirect(address.href);
};
