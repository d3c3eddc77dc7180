import { type Airport, airportsByCode, busiestAirports, distance } from '../data/airports';
import { placeOf } from '../data/places';
import { seeded } from '../data/seeded';
import { number, text } from '../fields';
import { addDays } from '../flights/localTime';
import { cheapestTrip } from '../flights/prices';
import type { Operation } from '../Operation';

/** Nothing is cheap from here: the app is told so, and shown what leaves from elsewhere. */
const placeWithoutDeals = 'ANC';

const elsewhere = ['JFK', 'LAX', 'MIA', 'LHR'];

/** The best of some dates to one city; what the others cost makes it a deal. */
async function dealTo(to: Airport, from: Airport[], today: string) {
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

export const deals: Operation = async ({ fields }) => {
	const asked = await placeOf(text(fields.from));
	const byCode = await airportsByCode();
	const hasDeals = asked && asked.slug !== placeWithoutDeals;
	const from = hasDeals ? asked.airports : elsewhere.flatMap((code) => byCode.get(code) ?? []);
	const cities = busiestAirports
		.slice(0, 110)
		.flatMap((code) => byCode.get(code) ?? [])
		.filter((to) => from.every((start) => distance(start, to) > 500))
		.map((to) => ({ to, lot: seeded('deals', asked?.slug, to.code).next() }))
		.sort((one, other) => one.lot - other.lot)
		.slice(0, number(fields.count, 8))
		.map(({ to }) => to);
	const today = new Date().toISOString().slice(0, 10);
	const found = (
		await Promise.all(
			cities.map((to, index) => {
				// One start for each when they have nothing to do with what was asked for.
				const start = hasDeals ? from : from.slice(index % from.length).slice(0, 1);
				return dealTo(to, start, today);
			}),
		)
	).flat();
	const named = found.flatMap(({ src_code, dst_code }) => [src_code ?? '', dst_code]);
	const [first] = found;
	return {
		success: true,
		title: null,
		airports: Object.fromEntries(
			named.map((code) => [code, { code, city: byCode.get(code)?.city ?? code }]),
		),
		deals: [
			...found,
			// Real replies repeat themselves, and name airports that they say nothing of.
			...(first
				? [
						{ ...first, price: first.price + 2500 },
						{ ...first, dst_code: 'XXX' },
					]
				: []),
		],
	};
};
