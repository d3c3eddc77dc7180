/*
 * Checks which itineraries makeTrips keeps. The first three samples differ only in price; the
 * other six have a valid price, so only their flight record can exclude them.
 */
import { makeTrips } from './makeTrips';
import { sampleReply } from './sampleReply.fixture';

const segments = ['AA1 JFK 2030-01-10T08:00:00-05:00 LAX 2030-01-10T11:00:00-08:00'];

test('a damaged flight and an itinerary without a price are left out, a price of 0 stays', () => {
	const reply = sampleReply([
		{ segments, one_way_price: 100 },
		{ segments, one_way_price: 0 },
		{ segments, one_way_price: null },
		...Array(6).fill({ segments, min_round_trip_price: 100 }),
	]);
	const [good] = Object.values(reply.flights);
	// The third record claims two flights but has one segment; the last lacks the arrival's
	// airport and time.
	const damage = [
		undefined,
		{},
		{ ...good, count: 2 },
		{ ...good, segments: null },
		{ ...good, segments: [null] },
		{ ...good, segments: [{ ...good?.segments[0], arrival: {} }] },
	];
	// Sample flights are keyed by position, so the damage replaces flight-3 to flight-8.
	Object.assign(
		reply.flights,
		Object.fromEntries(damage.map((flight, index) => [`flight-${index + 3}`, flight])),
	);
	const shown = makeTrips(reply.itineraries.outbound, reply);
	expect(shown.map((trip) => trip.getFlightKey())).toEqual(['flight-0', 'flight-1']);
});
