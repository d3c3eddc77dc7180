/*
 * Checks the filter model with four small trips whose times, stops, airlines and prices differ
 * just enough to tell the rules apart. The trips are built once and shared by the filtering and
 * sorting tables, which compare names instead of trip objects. Later tests cover returns, the
 * airports on offer, the reset state, the stored form of the filters and the slider labels.
 */
import { typedObjectKeys } from '@/core/collections';
import type { FlightFilterSet } from '@/core/trip/FlightFilterSet';
import { sampleReply, sampleTrip, sampleTrips } from '@/core/trip/sampleReply.fixture';
import { Trip } from '@/core/trip/Trip';
import { formatWildcardPriceBound, getWildcardPriceRangeMax } from '../anywhere/wildcardPrice';
import { applyFilters } from './applyFilters';
import { areModified } from './filterKeys';
import { getInfoAirportsCodes, timeBoundText } from './filterOptions';
import { getActiveFilters } from './getActiveFilters';

/**
 * All times have the same offset, so durations are plain differences of the hours.
 */
const at = (hour: number) => `2030-01-10T${String(hour).padStart(2, '0')}:00:00-05:00`;
const hop = (code: string, from: string, leaves: number, to: string, lands: number) =>
	`${code} ${from} ${at(leaves)} ${to} ${at(lands)}`;

const HOUR = 3600;
/**
 * Prices are in cents. The hidden trip has count: 1, so only its flight to LAX is flown and it has
 * no layover.
 */
const flights = {
	nonstop: { segments: [hop('AA1', 'JFK', 6, 'LAX', 12)], one_way_price: 40_050 },
	hidden: {
		segments: [hop('DL1', 'EWR', 9, 'LAX', 15), hop('DL2', 'LAX', 16, 'SNA', 17)],
		count: 1,
		one_way_price: 30_000,
	},
	oneStop: {
		segments: [hop('UA1', 'JFK', 8, 'DEN', 9), hop('AA2', 'DEN', 11, 'LAX', 16)],
		vi: true,
		one_way_price: 20_099,
	},
	twoStops: {
		segments: [
			hop('UA3', 'LGA', 7, 'ORD', 9),
			hop('UA4', 'ORD', 10, 'DEN', 12),
			hop('UA5', 'DEN', 18, 'BUR', 20),
		],
		one_way_price: 20_050,
	},
};

type Name = keyof typeof flights;
const names = typedObjectKeys(flights);
/**
 * Each name is passed as data and comes back from getMetaHash, which lets the tests identify trips
 * by name.
 */
const trips = sampleTrips(Object.entries(flights).map(([data, flight]) => ({ ...flight, data })));
const kept = (filters: FlightFilterSet, list = trips) =>
	applyFilters(list, filters).map((trip) => trip.getMetaHash());
/**
 * Takes hours but gives seconds, the unit of the duration filters. Without active the bounds would
 * be ignored.
 */
const bound = (lower: number, upper: number) => ({
	departing: { lower: lower * HOUR, upper: upper * HOUR, active: true },
});

// Some rows turn on a single leg: bounds of 2 to 6 hours drop oneStop for its 1-hour flight to
// DEN, and layovers of 1 to 3 hours drop twoStops for its 6 hours there.
test.each<[string, FlightFilterSet, Name[]]>([
	['kind', { types: { vi: true, standard: false } }, ['oneStop']],
	['stops', { stops: { none: true, one: true } }, ['nonstop', 'hidden', 'oneStop']],
	['one of its airlines', { airlines: { AA: true, UA: false } }, ['nonstop', 'oneStop']],
	['no airline', { airlines: { AA: false } }, []],
	['every layover', { cities: { DEN: true, ORD: false } }, ['nonstop', 'hidden', 'oneStop']],
	['no layover: no restriction', { cities: { DEN: false } }, names],
	[
		'take-off, ends included',
		{ departingTakeOff: { lower: 360, upper: 420 } },
		['nonstop', 'twoStops'],
	],
	['landing of the flown part', { departingLanding: { lower: 900, upper: 930 } }, ['hidden']],
	['nothing by the other direction', { returningTakeOff: { lower: 0, upper: 1 } }, names],
	['every flight’s duration', { flightDuration: bound(2, 6) }, ['nonstop', 'hidden', 'twoStops']],
	['a layover, which nonstop trips lack', { layoverDuration: bound(1, 3) }, ['oneStop']],
	[
		'a layover, unless only nonstop is wanted',
		{ layoverDuration: bound(1, 3), stops: { none: true, one: false } },
		['nonstop', 'hidden'],
	],
	['airports', { srcAirports: { JFK: true }, dstAirports: { LAX: true } }, ['nonstop', 'oneStop']],
	['no airport', { srcAirports: {} }, []],
])('filters by %s', (_rule, filters, expected) => {
	// Both sides are sorted, so these rows say nothing about the order of the results.
	expect(kept(filters).toSorted()).toEqual(expected.toSorted());
});

// oneStop at $200.99 and twoStops at $200.50 both round up to $201, so the shorter oneStop comes
// first although it costs more cents. hidden and nonstop both take 24 quarter hours, so the
// cheaper hidden leads by duration.
test.each<[FlightFilterSet['sort'], Name[]]>([
	[undefined, ['oneStop', 'twoStops', 'hidden', 'nonstop']],
	['duration', ['hidden', 'nonstop', 'oneStop', 'twoStops']],
	['value', ['oneStop', 'hidden', 'nonstop', 'twoStops']],
])('sorted by %s, equal dollars or quarter hours by the other', (sort, order) => {
	expect(kept({ sort })).toEqual(order);
});

test('returns are filtered by their own times, and trips without flights are hidden', () => {
	const departure = sampleTrip(flights.nonstop);
	const back = sampleTrips(
		[{ segments: [hop('AA9', 'LAX', 6, 'JFK', 14)], data: 'back' }],
		departure,
	);
	// The reply has no flights, so this trip's flight can't be found and it must be dropped.
	const lost = new Trip({ flight: 'lost', data: 'lost' }, sampleReply([]), departure);
	// The return leaves at 6:00, minute 360, which is outside this range. It still passes the
	// departing filter, which doesn't apply to it, and fails the returning one.
	const late = { lower: 600, upper: 1439 };
	expect(kept({ departingTakeOff: late }, [...back, lost])).toEqual(['back']);
	expect(kept({ returningTakeOff: late }, back)).toEqual([]);
});

test('only airports in use are offered, those of the search first', () => {
	// SNA is first among the trips, yet LAX has to lead because the search names it. The other two
	// keep the order of the trips.
	const arrivals = ['SNA', 'LAX', 'ONT'].map((code) => ({
		segments: [hop('AA1', 'JFK', 6, code, 12)],
	}));
	expect(getInfoAirportsCodes(sampleTrips(arrivals), 'to')).toEqual(['LAX', 'SNA', 'ONT']);
	const back = sampleTrips(
		[{ segments: [hop('AA9', 'LAX', 6, 'JFK', 14)] }],
		sampleTrip(flights.nonstop),
	);
	// Sides refer to the whole search, so for a return "to" is the airport it leaves from.
	expect(getInfoAirportsCodes(back, 'to')).toEqual(['LAX']);
});

// Returning bounds count only while returns are shown, but a take-off filter counts in both cases
// because its key is checked without regard to direction.
test.each<[FlightFilterSet | undefined, boolean, boolean]>([
	[undefined, true, false],
	[{ sort: 'duration' }, true, false],
	[{ flightDuration: { returning: bound(1, 2).departing } }, true, false],
	[{ flightDuration: { returning: bound(1, 2).departing } }, false, true],
	[{ departingTakeOff: { lower: 0, upper: 9 } }, false, true],
])('%j, departing %s: modified %s', (filters, isDeparting, expected) => {
	expect(areModified(filters, isDeparting)).toBe(expected);
});

test('only filters that differ from the defaults are stored, in a fixed order', () => {
	// The default order, a group with nothing deselected and a price this close to the cap all
	// count as no filter.
	expect(
		getActiveFilters({ sort: 'cost', types: { hiddenCity: true }, price: 9996 }),
	).toBeUndefined();
	// The keys are deliberately out of order and the landing range spans the whole day, so the
	// text below proves both the reordering and the omission.
	const written = getActiveFilters({
		srcAirports: { JFK: false },
		price: 250,
		stops: { none: true, one: false },
		sort: 'value',
		departingLanding: { lower: 0, upper: 1439 },
	});
	expect(JSON.stringify(written)).toBe(
		'{"sort":"value","stops":{"none":true,"one":false},"price":250,"srcAirports":{"JFK":false}}',
	);
});

test('the ends of the sliders', () => {
	// Cents become whole dollars, rounded up: 67,801 gives 679. An empty list gives the minimum of
	// 5, and $20,000 is cut to the cap of 10,000.
	expect([[], [{ cost: 67_801 }], [{ cost: 2_000_000 }]].map(getWildcardPriceRangeMax)).toEqual([
		5, 679, 10_000,
	]);
	expect(formatWildcardPriceBound(12_000)).toBe('$10,000+');
	expect(formatWildcardPriceBound(679, 679)).toBe('$679');
	// 59 seconds hold no full minute and give an empty text; only exactly 0 has a label of its
	// own. "None" depends on the tests running in English.
	expect([0, 59, 2700, 5400, 7200].map(timeBoundText)).toEqual(['None', '', '45m', '1h 30m', '2h']);
});
