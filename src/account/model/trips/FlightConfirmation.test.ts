/*
 * Checks how a backend reply turns into the data of the confirmation screen, and how a status is
 * put into words. One sample reply with two one-way trips is the base. The round trip is built
 * from it by nesting the second trip in the first, and the other replies take parts away to see
 * which gaps get a default and which leave nothing to show.
 */
import { sampleReply } from '@/core/trip/sampleReply.fixture';
import {
	type FlightConfirmationReply,
	readFlightConfirmation,
	statusInWords,
} from './FlightConfirmation';

const response = sampleReply([
	{ segments: ['AA100 JFK 2030-01-10T08:00:00-05:00 LAX 2030-01-10T11:00:00-08:00'] },
	{ segments: ['AA101 LAX 2030-01-17T08:00:00-08:00 JFK 2030-01-17T16:00:00-05:00'] },
]);
/**
 * Both trips arrive as separate outbound entries. The check below also tells TypeScript that they
 * exist, which the nesting needs.
 */
const [departTrip, returnTrip] = response.itineraries.outbound;
if (!departTrip || !returnTrip) throw new Error('The sample has no flights');
const roundTrip = {
	...response,
	itineraries: { outbound: [{ ...departTrip, inbound: [returnTrip] }] },
};

// The resulting `trip` is the way back and ends at JFK, while the destination is read from the way
// there, hence LAX.
test('a round trip contains both trips and is named after its destination', () => {
	const confirmation = readFlightConfirmation({ info: { response: roundTrip } });
	expect(confirmation?.trip.getDstAirport()).toBe('JFK');
	expect(confirmation?.trip.getDepartTrip()?.getDstAirport()).toBe('LAX');
	expect(confirmation?.destination).toBe('City of LAX');
});

// Without `cities` there is no name to look up, so the destination falls back to the airport code:
// "LAX" instead of "City of LAX".
test('missing data defaults to one adult in the simplest class, without cancellation', () => {
	const { cities, airlines, info, ...rest } = response;
	expect(
		readFlightConfirmation({ info: { response: rest, misc: { airline: null } } }),
	).toMatchObject({
		status: 'unknown',
		isCancelable: false,
		passengers: { adults: 1, children: 0 },
		fareClass: 'basic-economy',
		destination: 'LAX',
		phoneNumber: undefined,
	});
});

// An empty list of itineraries counts the same as a missing one, and itineraries are useless
// without the flights they refer to.
test.each<[string, FlightConfirmationReply]>([
	['without anything', {}],
	['without its trip', { info: null }],
	['without itineraries', { info: { response: { ...response, itineraries: undefined } } }],
	['with none of them', { info: { response: { ...response, itineraries: { outbound: [] } } } }],
	['without the flights', { info: { response: { ...response, flights: {} } } }],
])('a reply %s shows nothing', (_, reply) => expect(readFlightConfirmation(reply)).toBeUndefined());

test.each([
	['confirmed', 'CONFIRMED'],
	['pending_ticket', 'PENDING TICKET'],
	['awaitingAirline-reply', 'AWAITING AIRLINE REPLY'],
])('%s reads %s', (status, words) => expect(statusInWords(status)).toBe(words));
