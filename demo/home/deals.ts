import { type Airport, airportsByCode, busiestAirports, distance } from '../data/airports';
import { type Place, placeOf } from '../data/places';
import { seeded } from '../data/seeded';
import { number, text } from '../fields';
import { addDays } from '../flights/localTime';
import { cheapestTrip } from '../flights/prices';
import type { Operation } from '../Operation';

/** For this place the reply says that there are no deals, and contains some from elsewhere. */
const placeWithoutDeals = 'ANC';

const elsewhere = ['JFK', 'LAX', 'MIA', 'LHR'];

/** The cheapest of several dates to a city; the saving is measured against the other dates. */
export async function dealTo(to: Airport, from: Airport[], today: string) {
	const random = seeded('deal', from[0]?.code, to.code);
	const isOneWay = random.chance(0.2);
	const trips = [];
	for (let date = 0; date < 4; date++) {
		const depart = addDays(today, random.whole(12, 110));
		const comeBack = isOneWay ? '' : addDays(depart, random.whole(3, 10));
		const trip = await cheapestTrip([from, [to]], depart, comeBack);
		if (trip) trips.push({ ...trip, depart, comeBack });
	}
	const usual = trips.reduce((sum, { cost }) => sum + cost, 0) / trips.length;
	const best = trips.sort((one, other) => one.cost - other.cost)[0];
	if (!best) return [];
	const savings = Math.round((usual - best.cost + best.departure.saving) / 100) * 100;
	const deal = {
		src_code: best.departure.journey.legs[0]?.from.code,
		dst_code: to.code,
		depart_date: best.depart,
		return_date: best.comeBack || null,
		price: best.cost,
		savings: savings > 0 ? savings : null,
		discount: savings / usual,
	};
	return [deal];
}

type Start = Pick<Place, 'code' | 'airports'>;

/** Where the deals leave from: the requested place, or several cities when there is none. */
async function startsFor(asked: Place | undefined): Promise<Start[]> {
	if (asked && asked.slug !== placeWithoutDeals) return [asked];
	const byCode = await airportsByCode();
	return elsewhere.flatMap((code) => {
		const airport = byCode.get(code);
		return airport ? { code, airports: [airport] } : [];
	});
}

export const deals: Operation = async ({ fields }) => {
	const asked = await placeOf(text(fields.from));
	const starts = await startsFor(asked);
	const byCode = await airportsByCode();
	const isFar = (to: Airport) =>
		starts.every(({ airports }) => airports.every((from) => distance(from, to) > 500));
	const cities = busiestAirports
		.slice(0, 110)
		.flatMap((code) => byCode.get(code) ?? [])
		.filter(isFar)
		.map((to) => ({ to, lot: seeded('deals', asked?.slug, to.code).next() }))
		.sort((one, other) => one.lot - other.lot)
		.slice(0, number(fields.count, 8));

	const today = new Date().toISOString().slice(0, 10);
	const found = await Promise.all(
		cities.map(async ({ to }, index) => {
			const { code, airports = [] } = starts[index % starts.length] ?? {};
			const [deal] = await dealTo(to, airports, today);
			// Use the code of the whole city if it has several airports.
			return deal ? [{ ...deal, src_code: code ?? deal.src_code }] : [];
		}),
	);
	const offered = found.flat();
	const cityOf = (code: string) =>
		starts.find((start) => start.code === code)?.airports[0]?.city ?? byCode.get(code)?.city;
	const named = offered.flatMap(({ src_code, dst_code }) => [src_code ?? '', dst_code]);
	const [first] = offered;
	// Real replies contain duplicates, and airports without details.
	const odd = first
		? [
				{ ...first, price: first.price + 2500 },
				{ ...first, dst_code: 'XXX' },
			]
		: [];
	return {
		success: true,
		title: null,
		airports: Object.fromEntries(named.map((code) => [code, { code, city: cityOf(code) }])),
		deals: [...offered, ...odd],
	};
};
