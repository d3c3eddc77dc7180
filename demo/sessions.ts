import type { Context } from 'hono';
import { getCookie, setCookie } from 'hono/cookie';
import { remembered, seeded } from './data/seeded';

export interface PriceAlert {
	id: number;
	src: string;
	dst: string;
	depart_date: string;
	return_date: string | null;
	enabled: boolean;
	filters: string;
	price: number;
	price_diff: number;
	image: string;
	passengers?: { adults: number; children: number; infantsLap: number; infantsSeat: number };
}

/** What became of the last attempt to book a flight. */
export interface BookingAttempt {
	/** The price has gone up since. */
	hasRisen: boolean;
	/** What the forms of the next attempt begin with. */
	cachedParams: object;
}

/** All that the demo remembers of one user. Whatever an answer has to keep is a member here, and begins in `newSession`. */
export interface Session {
	id: string;
	/** What the app was told and has sent about its user, by the names of the user-info reply. */
	user: Record<string, unknown>;
	alerts: PriceAlert[];
	/** By the token of the booking. */
	attempts: Map<string, BookingAttempt>;
}

const cookie = 'session';
const lifetime = 365 * 24 * 60 * 60;

const signedInUser = (email: string) => ({
	user_id: seeded('user', email).whole(100000, 999999),
	email,
	first_name: 'Robin',
	last_name: 'Traveler',
	pseudo: false,
	activated: true,
	source: 'tarvolin',
	airport: 'JFK',
	currency_code: 'USD',
	dl_country_code: 'US',
	is_private_email: false,
	is_tiktok_linked: false,
	username: 'null',
});

const newSession = (id: string, email: string): Session => ({
	id,
	user: email ? signedInUser(email) : { pseudo: true },
	alerts: [],
	attempts: new Map(),
});

const lengthOfRandom = 32;

/** An id ends in the user's address, so that a phone is still signed in after this server was started anew. */
const sessionById = remembered(
	(id: string) => id,
	(id) =>
		/^[0-9a-f]{32,}$/.test(id)
			? newSession(id, Buffer.from(id.slice(lengthOfRandom), 'hex').toString())
			: undefined,
);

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
