import type { Context } from 'hono';
import { deleteCookie, getCookie, setCookie } from 'hono/cookie';
import { type Account, accountOf, anonymousAccount } from './account/accounts';

/** The result of the last attempt to book a flight. */
interface BookingAttempt {
	/** Whether the price has risen since. */
	hasRisen: boolean;
	/** The form data that the next attempt starts with. */
	cachedParams: object;
}

/**
 * Everything that the demo remembers of one phone. New members get their first value in
 * `newSession`.
 */
export interface Session {
	id: string;
	/** Shared by all phones on which the user is signed in. */
	account: Account;
	/** By booking token. */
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

/** By id; undefined for sessions that have ended. */
const sessions = new Map<string, Session | undefined>();

/** Ids end in the user's address, so that phones stay signed in after a restart of this server. */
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

/** Without an address, the session is anonymous. */
export function startSession(context: Context, email = '') {
	const id = crypto.randomUUID().replaceAll('-', '') + Buffer.from(email).toString('hex');
	putSessionCookie(context, id);
	return sessionById(id);
}

export function endSession(context: Context, session: Session) {
	sessions.set(session.id, undefined);
	deleteCookie(context, cookie);
}

/** Called when the account is deleted. */
export function endSessionsOf(account: Account) {
	for (const [id, session] of sessions) {
		if (session?.account === account) sessions.set(id, undefined);
	}
}
