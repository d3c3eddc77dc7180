/*
 * Checks how deals and daily winners are read, how a deals request is built and how long winners
 * stay up to date. `deal` and `sent` are complete, valid entries. The cases spread one of them and
 * change a few fields, so a dropped entry points to the changed field.
 */
import { dealsRequestOf } from './dealsRequest';
import { type FlightDeal, isFromElsewhere, offeredDeals, readDeals } from './FlightDeal';
import { getStaleTimeUntilNextUTCDay, percentSaved, readWinners } from './TopSavingsWinner';

const deal: FlightDeal = {
	src_code: 'JFK',
	dst_code: 'LAX',
	depart_date: '2030-05-02',
	return_date: null,
	price: 10_000,
	savings: null,
	discount: null,
};
const airports = {
	JFK: { code: 'JFK', city: 'New York' },
	LAX: { code: 'LAX', city: 'Los Angeles' },
};

test('each upcoming flight between known airports is offered once', () => {
	const reply = readDeals({
		airports,
		deals: [
			deal,
			{ ...deal, price: 9_000 },
			{ ...deal, return_date: '2030-05-04' },
			{ ...deal, dst_code: 'XXX' },
			{ ...deal, depart_date: '2030-05-01' },
			{ ...deal, src_code: undefined },
			null,
		],
	});
	expect(reply.deals).toHaveLength(4);
	// A flight on the given day still counts as upcoming, while the one on 2030-05-01 is left out.
	const offered = offeredDeals(reply, '2030-05-02');
	// For the same route and dates the first deal stays, although the second costs 9,000 instead
	// of 10,000. A return date makes it another flight.
	expect(offered.map(({ price, return_date }) => [price, return_date])).toEqual([
		[10_000, null],
		[10_000, '2030-05-04'],
	]);
	expect(readDeals({})).toEqual({ airports: {}, deals: [] });
});

test.each([
	['JFK', ['JFK'], false],
	['JFK', ['BOS', 'JFK'], false],
	['JFK', ['BOS'], true],
	['JFK', [], false],
	[undefined, ['BOS'], false],
	// The airports of a region aren't known.
	['spain', ['MAD'], false],
])('a request for %s with deals from %j: isFromElsewhere is %s', (from, codes, isIt) => {
	const deals = codes.map((src_code) => ({ ...deal, src_code }));
	expect(isFromElsewhere({ airports, deals }, from)).toBe(isIt);
});

test('the request renames the number of deals', () => {
	expect(dealsRequestOf('JFK', { limit: '10', kind: 'sun' })).toEqual({
		from: 'JFK',
		kind: 'sun',
		count: '10',
	});
	// An empty origin is falsy, so no `from` key is added at all.
	expect(dealsRequestOf('')).toEqual({});
});

// At 23:58 there are 2 minutes left until midnight UTC, plus 5 for determining the winner. At
// 00:10 there are 23 hours and 50 minutes left, plus the same 5.
test.each([
	['2030-05-01T23:58:00Z', 7],
	['2030-05-01T00:10:00Z', 23 * 60 + 55],
])('winners loaded at %s stay up to date for %i minutes', (time, minutes) => {
	expect(getStaleTimeUntilNextUTCDay(Date.parse(time))).toBe(minutes * 60_000);
});

const sent = {
	date: '2030-05-01',
	src: 'JFK',
	src_city: 'New York',
	src_lat: 40.6,
	src_lng: -73.8,
	dst_actual: 'ORD',
	dst_actual_city: 'Chicago',
	dst_actual_lat: '41.9',
	dst_actual_lng: '-87.9',
	dst: 'DEN',
	dst_city: 'Denver',
	dst_lat: 39.8,
	dst_lng: -104.7,
	cost: 75,
	savings: 25,
	num_adults: 1,
	num_children: '1',
	distance: 740,
	age: 30,
	lead_time: '12',
};

test('winners may have numbers as strings, and are dropped if a part is missing', () => {
	const [winner, ...others] = readWinners([
		sent,
		{ ...sent, dst_lat: null },
		{ ...sent, dst_city: null },
		{ ...sent, date: null },
		{ ...sent, cost: null },
		null,
	]);
	expect(others).toEqual([]);
	expect(winner).toMatchObject({
		stop: { code: 'ORD', latitude: 41.9, longitude: -87.9 },
		passengers: { adults: 1, children: 1 },
		leadTime: 12,
	});
	// 25 saved of a usual price of 75 + 25.
	expect(winner && percentSaved(winner)).toBe(25);
	// Zero amounts aren't missing, so this winner is kept. Its usual price of 0 gives 0 percent
	// instead of a division by zero, and a count that isn't a number becomes 0.
	const [nothing] = readWinners([{ ...sent, cost: 0, savings: 0, num_children: 'none' }]);
	expect(nothing && [percentSaved(nothing), nothing.passengers.children]).toEqual([0, 0]);
});
