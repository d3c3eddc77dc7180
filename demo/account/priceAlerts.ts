/*
 * Keeps the price alerts of a session's account and answers the requests that list, add, switch
 * and delete them. Changes go straight to the alert objects in the account, found by id. Prices
 * are worked out again at each listing: every alert is searched anew, and the result goes into a
 * copy for the answer, so the stored price stays as the app last sent it.
 */
import { placeOf } from '../data/places';
import { seeded } from '../data/seeded';
import { type Fields, number, text } from '../fields';
import { partyOf, priceFactor } from '../flights/fares';
import { cheapestTrip } from '../flights/prices';
import { passesFilters } from '../flights/search';
import type { Operations } from '../Operation';
import type { Session } from '../sessions';
import type { PriceAlert } from './people';

const unknownAlert = { success: false, message: 'This alert is gone.' };

/**
 * A request without an id looks for -1, which no id made by alertFrom can equal, as those start at
 * a million. Without a session the result is undefined as well.
 */
const alertOf = (session: Session | undefined, { id }: Fields) =>
	session?.account.alerts.find((alert) => alert.id === number(id, -1));

/**
 * The id is derived from the route, the dates and nothing else, so the same search leads to the
 * same id again, even when its filters differ.
 */
function alertFrom(fields: Fields, origin: string): PriceAlert {
	const [src, dst, depart] = [text(fields.src), text(fields.dst), text(fields.depart)];
	return {
		id: seeded('alert', src, dst, depart, fields.return).whole(1e6, 9e6),
		src,
		dst,
		depart_date: depart,
		return_date: text(fields.return) || null,
		enabled: true,
		filters: text(fields.filters),
		// Missing while no flight passes the filters: a known alert then keeps its price.
		...(text(fields.price) && { price: number(fields.price) }),
		price_diff: 0,
		image: `${origin}/cities_640/${dst.toLowerCase()}.jpg`,
	};
}

/** The alert with the lowest price that its search finds. */
async function withPrice(alert: PriceAlert) {
	const [from, to] = await Promise.all([placeOf(alert.src), placeOf(alert.dst)]);
	const trip = await cheapestTrip(
		[from?.airports ?? [], to?.airports ?? []],
		alert.depart_date,
		alert.return_date ?? '',
		passesFilters(alert.filters),
	);
	// The alert's own passengers override the default party. A trip of 100.4 with a factor of 2
	// becomes 201.
	const factor = priceFactor({ ...partyOf({}), ...alert.passengers });
	return trip ? { ...alert, price: Math.round(trip.cost * factor) } : alert;
}

export const alertOperations: Operations = {
	/**
	 * The app also reports searches that aren't tracked, with `enabled` false or by GET. The real
	 * backend learns from them; the demo ignores them.
	 */
	'POST price_alert.php': ({ fields, session, context }) => {
		if (text(fields.enabled) !== 'true') return { success: true };
		if (!session) return { success: false, message: 'Unknown session' };
		const alert = alertFrom(fields, new URL(context.req.url).origin);
		// The id that was sent comes first; the derived id then catches a search that is tracked
		// already, which would otherwise be stored twice.
		const known = alertOf(session, fields) ?? alertOf(session, { id: String(alert.id) });
		// The old id must win: a changed date gives a different derived id, while the app still
		// knows the alert by the old one. Properties that the new alert lacks, such as passengers,
		// survive.
		if (known) Object.assign(known, alert, { id: known.id });
		else session.account.alerts.push(alert);
		return { success: true };
	},

	'GET price_alert.php': () => ({ success: true }),

	'PUT price_alert.php': ({ fields, session }) => {
		const alert = alertOf(session, fields);
		if (!alert) return unknownAlert;
		alert.enabled = text(fields.enabled) === 'true';
		return { success: true };
	},

	'DELETE price_alert.php': ({ fields, session }) => {
		const alert = alertOf(session, fields);
		if (!session || !alert) return unknownAlert;
		const { account } = session;
		account.alerts = account.alerts.filter((one) => one !== alert);
		return { success: true };
	},

	'GET price_alerts.php': async ({ session }) => {
		const alerts = await Promise.all((session?.account.alerts ?? []).map(withPrice));
		const codes = alerts.flatMap(({ src, dst }) => [src, dst]);
		// A place that isn't found, or has no airport, shows its bare code instead of a city.
		const cityOf = async (code: string) => (await placeOf(code))?.airports[0]?.city ?? code;
		const cities = codes.map(async (code) => [code, await cityOf(code)] as const);
		return { success: true, alerts, airports: Object.fromEntries(await Promise.all(cities)) };
	},
};
