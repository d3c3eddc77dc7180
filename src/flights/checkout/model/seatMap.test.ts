/*
 * Checks the seat map from reply to screen: which seats can be chosen, how flights and travellers
 * are named, how large a seat is drawn and how assignments move. Small builders produce a reply
 * with one deck and one row, so each case states only what differs from a free seat.
 */
import { sampleTrip } from '@/core/trip/sampleReply.fixture';
import {
	assignSeat,
	flightRoutes,
	readSeatMap,
	type SeatMapReply,
	type SeatTable,
	seatSize,
	travelerName,
} from './seatMap';

/**
 * The changes are spread last, so a case can also remove a field by setting it to undefined.
 */
const seat = (more: object) => ({ type: 'seat', code: '1A', status: 'available', ...more });
const flight = (...seat_data: object[]) => ({
	deck_data: [{ row_data: [{ number: 1, seat_data }] }],
});

test.each<[string, object, string]>([
	['free', {}, 'free'],
	['free of charge', { paid: 0 }, 'free'],
	['paid', { paid: 20 }, 'taken'],
	['sold', { status: 'occupied' }, 'taken'],
	['blocked', { type: 'restricted_seat' }, 'taken'],
	['without a code', { code: undefined }, 'taken'],
	['a kitchen', { type: 'galley' }, 'gap'],
])('a seat that is %s', (_, changes, kind) => {
	// Seat 1B stays free in each case. Without it, a case whose first seat is taken would have
	// nothing to choose, and readSeatMap would return null instead of the map.
	const flights = readSeatMap({ seatMap: [flight(seat(changes), seat({ code: '1B' }))] });
	expect(flights?.[0]?.decks[0]?.rows[0]?.cells[0]?.kind).toBe(kind);
});

test.each<[string, SeatMapReply]>([
	['no flights', {}],
	['only paid seats', { seatMap: [flight(seat({ paid: 20 }))] }],
	['decks without rows', { seatMap: [{ deck_data: [null, { row_data: null }] }] }],
])('there are no seats to choose: %s', (_, reply) => {
	expect(readSeatMap(reply)).toBeNull();
});

test('an invalid flight keeps its position among the others', () => {
	// An aircraft name that contains "unknown" in any case is dropped, so the flight ends up with
	// neither decks nor a name.
	const unknown = { airplane_info: { aircraft: 'UNKNOWN jet' } };
	const flights = readSeatMap({ seatMap: [null, unknown, flight(seat({}))] });
	// Three flights go in and three come out. Seats are assigned by the index of the flight, so
	// removing the invalid ones would shift the last from 2 to 0.
	expect(flights?.map(({ decks, aircraft }) => [decks.length, aircraft])).toEqual([
		[0, undefined],
		[0, undefined],
		[1, undefined],
	]);
});

const trip = sampleTrip({
	segments: [
		'AA1 JFK 2030-01-10T08:00:00-05:00 LAX 2030-01-10T11:00:00-08:00',
		'AA2 LAX 2030-01-10T13:00:00-08:00 SEA 2030-01-10T16:00:00-08:00',
	],
});

test('flights are named after the trip if the numbers match', () => {
	// One flight in the map against two segments in the trip, as the counts must differ for the
	// map's own route to be used.
	const flights = readSeatMap({
		seatMap: [{ ...flight(seat({})), flight_info: { depart: 'JFK', arrive: 'SEA' } }],
	});
	expect(flightRoutes(trip)).toEqual(['JFK - LAX', 'LAX - SEA']);
	expect(flightRoutes(trip, flights ?? [])).toEqual(['JFK - SEA']);
});

// The exit marks take 33 in total and each column loses 2 to margins. For 320 and 10 columns that
// leaves 267, or 26 per seat after rounding down. 375 with 7 columns would give 46 and is capped
// at 36; 300 with 12 would give 20 and is raised to 22.
test.each([
	[375, 7, 36],
	[320, 10, 26],
	[360, 12, 25],
	[300, 12, 22],
	[300, 0, 36],
])('on a width of %d, %d columns have seats of %d', (width, columns, size) => {
	const cells = Array.from({ length: columns }, () => ({ kind: 'free' as const, code: '' }));
	expect(seatSize([{ letters: [], rows: [{ number: 1, isExit: false, cells }] }], width)).toBe(
		size,
	);
});

// The index is 1, so the fallback name counts from one and says 2. A traveller without a birthday
// is called a child.
test.each([
	[{ name_first: ' Ada ', name_middle: ' ', name_last: 'Lovelace' }, 'Ada Lovelace'],
	[{ birthday: '1980-01-01' }, 'Traveler 2 - Adult'],
	[{}, 'Traveler 2 - Child'],
])('%j is called %s', (traveler, name) => {
	expect(travelerName(traveler, 1)).toBe(name);
});

test.each<[string, SeatTable, SeatTable]>([
	[
		'no seats are assigned yet',
		[],
		[
			[null, null],
			[null, '1A'],
		],
	],
	[
		'another traveller had it',
		[['2B', '1A']],
		[
			['2B', null],
			[null, '1A'],
		],
	],
	[
		'it is assigned on another flight',
		[['1A', null]],
		[
			['1A', null],
			[null, '1A'],
		],
	],
])('the second traveller takes 1A on the second flight: %s', (_, before, after) => {
	// Traveller and flight are both counted from 0. The result has a cell for both flights in each
	// row, with null where the old table had none, and 1A is cleared only from others on the same
	// flight.
	expect(assignSeat(before, { traveler: 1, flight: 1 }, '1A', 2)).toEqual(after);
});
