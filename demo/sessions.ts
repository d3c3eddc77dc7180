import type { Context } from 'hono';
import { getCookie, setCookie } from 'hono/cookie';
import { seeded } from './data/seeded';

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

export interface Session {
	id: string;
	/** What the app was told and has sent about its user, by the names of the user-info reply. */
	user: Record<string, unknown>;
	alerts: PriceAlert[];
}

const sessions = new Map<string, Session>();

const cookie = 'session';
const lifetime = 365 * 24 * 60 * 60;

export const sessionOf = (context: Context) => sessions.get(getCookie(context, cookie) ?? '');

export function putSessionCookie(context: Context, id: string) {
	setCookie(context, cookie, id, { path: '/', maxAge: lifetime, sameSite: 'Lax' });
}

/** The anonymous and the signed-in user differ in `pseudo`, and only the latter was ever activated. */
export const signedInUser = (email: string) => ({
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

export function startSession(context: Context, user: Session['user']): Session {
	const session = { id: crypto.randomUUID().replaceAll('-', ''), user, alerts: [] };
	sessions.set(session.id, session);
	putSessionCookie(context, session.id);
	return session;
}
