import type { Context } from 'hono';
import { deleteCookie, getCookie, setCookie } from 'hono/cookie';
import { type Account, accountOf, anonymousAccount } from './account/accounts';

/** What became of the last attempt to book a flight. */
export interface BookingAttempt {
	/** The price has gone up since. */
	hasRisen: boolean;
	/** What the forms of the next attempt begin with. */
	cachedParams: object;
}

/** All that the demo remembers of one phone. Whatever an answer has to keep is a member here, and begins in `newSession`. */
export interface Session {
	id: string;
	/** What it remembers of the person: for somebody signed in, the same on all their phones. */
	account: Account;
	/** By the token of the booking. */
	attempts: Map<string, BookingAttempt>;
}

const cookie = 'session';
const lifetime = 365 * 24 * 60 * 60;

const newSession = (id: string, email: string): Session => ({
	id,
	account: email ? accountOf(email) : anonymousAccount(),
	attempts: new Map(),
});

const lengthOfRandom = 32;

/** By id; those that have ended are undefined. */
const sessions = new Map<string, Session | undefined>();

/** An id ends in the user's address, so that a phone is still signed in after this server was started anew. */
function sessionById(id: string) {
	if (!sessions.has(id) && /^[0-9a-f]{32,}$/.test(id)) {
		sessions.set(id, newSession(id, Buffer.from(id.slice(lengthOfRandom), 'hex').toString()));
	}
	return sessions.get(id);
}

export const sessionOf = (context: Context) => sessionById(getCookie(context, cookie) ?? '');

export function putSessionCookie(context: Context, id: string) {
	setCookie(context, cookie, id, { path: '/', maxAge: lifetime, sameSite: 'Lax' });
}

/** Without an address the user is anonymous. */
export function startSession(context: Context, email = '') {
	const id = crypto.randomUUID().replaceAll('-', '') + Buffer.from(email).toString('hex');
	putSessionCookie(context, id);
	return sessionById(id);
}

export function endSession(context: Context, session: Session) {
	sessions.set(session.id, undefined);
	deleteCookie(context, cookie);
}

/** Of an account that is no more. */
export function endSessionsOf(account: Account) {
	for (const [id, session] of sessions) {
		if (session?.account === account) sessions.set(id, undefined);
	}
}
