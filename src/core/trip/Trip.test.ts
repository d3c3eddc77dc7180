/*
 * Checks what a trip derives from its itinerary, its flight in the reply and, on a return, the
 * chosen departure. Most tests build a trip from short segment texts and read it through its
 * getters; some change the itinerary or the reply first. Two segments are shared: flown in a row,
 * they take 8.25 hours with a layover of 45 minutes.
 */
import { makeTrips } from './makeTrips';
import { sampleReply, sampleTrip } from './sampleReply.fixture';
import { Trip } from './Trip';

const TO_CHARLOTTE = 'AA100 JFK 2030-01-10T08:00:00-05:00 CLT 2030-01-10T10:30:00-05:00';
/**
 * 13:15 at -08:00 is 16:15 at -05:00, so this flight takes five hours.
 */
const TO_LOS_ANGELES = 'BA5 CLT 2030-01-10T11:15:00-05:00 LAX 2030-01-10T13:15:00-08:00';

/**
 * A count of 1 with two segments makes the trip hidden-city. It also has vi set, to show that
 * getType checks for hidden-city first.
 */
const hiddenCity = (data = 'x') =>
	sampleTrip({ segments: [TO_CHARLOTTE, TO_LOS_ANGELES], count: 1, vi: true, data });

describe('Trip', () => {
	test('a hidden-city trip ends where the traveller leaves it', () => {
		const trip = hiddenCity();
		expect(trip.getDstAirport()).toBe('CLT');
		expect(trip.getDstAirportSkipped()).toBe('LAX');
		expect(trip.getNumStopsKey()).toBe('none');
		expect(trip.getLayoverAirports()).toEqual([]);
		expect(trip.getLayoverDurations()).toEqual([]);
		// The list covers every ticketed segment, while the label looks only at the flown one.
		expect(trip.getAirlines()).toEqual(['AA', 'BA']);
		expect(trip.getAirlinesLabel()).toBe('AA');
		expect(trip.getType()).toBe('hiddenCity');
		expect(trip.getFlightCodeLimitedShort()).toBe('AA100~');
		expect(trip.getFlightCode()).toBe('AA100-BA5');
		expect(trip.getFormattedDuration()).toBe('2h30m');
		// From 08:00 to 16:15 at -05:00: this includes the segment that isn't flown, unlike the
		// 2h30m above.
		expect(trip.getActualDuration()).toBe(8.25 * 3600);
	});

	test('durations respect time zones, and times of day are local', () => {
		const trip = sampleTrip({ segments: [TO_CHARLOTTE, TO_LOS_ANGELES], groups: [1, 2] });
		expect(trip.getLayoverDurations()).toEqual([45 * 60]);
		expect(trip.getLayoverDuration()).toBe(45 * 60);
		// 8.25 hours are 495 minutes, which is exactly 33 quarter hours.
		expect(trip.getDurationIn15m()).toBe(33);
		expect(trip.getTakeOffTimeInDecimal()).toBe(480);
		// 13:15 on the clock in Los Angeles: 13 * 60 + 15. The zone offset plays no part.
		expect(trip.getLandingTimeInDecimal()).toBe(795);
		expect(trip.getAirlinesLabel('Several')).toBe('Several');
		// A segment counts if the next one has another group, so the last one never does.
		expect([0, 1].map((index) => trip.isVirtualInterlineSegmentAtIndex(index))).toEqual([
			true,
			false,
		]);
	});

	test.each([undefined, null, {}, '9000'])('a flight time of %j is read as 2½ hours', (sent) => {
		const reply = sampleReply([{ segments: [TO_CHARLOTTE, TO_LOS_ANGELES], one_way_price: 1 }]);
		const segment = reply.flights['flight-0']?.segments[0];
		// The value has to be in place before the first getter runs, since a trip computes its
		// facts once and keeps them.
		Object.assign(segment ?? {}, { duration: sent });
		const [trip] = makeTrips(reply.itineraries.outbound, reply);
		expect(trip?.getFlightDurations()).toEqual([9000, 5 * 3600]);
		// The layover is what the flights leave of the whole duration: 29,700 - 9,000 - 18,000 =
		// 2,700 seconds.
		expect(trip?.getLayoverDuration()).toBe(45 * 60);
	});

	test('the cost is the round trip, or else the lowest one, or else both one-way tickets', () => {
		const departure = sampleTrip({
			segments: [TO_CHARLOTTE],
			one_way_price: 10_050,
			min_round_trip_price: 18_000,
		});
		expect(departure.getCost()).toBe(18_000);
		// Without a round_trip_price, analytics get the one-way price unless the full cost is
		// asked for.
		expect(departure.getAnalyticsCost()).toBe(10_050);
		expect(departure.getAnalyticsCost(true)).toBe(18_000);

		const separate = sampleTrip({ segments: [TO_CHARLOTTE], one_way_price: 9_999 }, departure);
		// Neither round-trip price is set on this return, so both one-way prices add up: 10,050 +
		// 9,999. Dollars are rounded down to 200.
		expect(separate.getCost()).toBe(20_049);
		expect(separate.getCostInDollars()).toBe(200);
		expect(separate.hasSeparateTickets()).toBe(true);
		expect(separate.getFlightCode()).toBe('AA100,AA100');

		const together = sampleTrip({ segments: [TO_CHARLOTTE], round_trip_price: 17_000 }, departure);
		expect(together.hasSeparateTickets()).toBe(false);

		const free = sampleTrip({ segments: [TO_CHARLOTTE], round_trip_price: 0, one_way_price: 5 });
		// Only null and undefined fall through to the next price, so 0 wins over the one-way price
		// of 5.
		expect(free.getCost()).toBe(0);
		expect(free.isRoundTrip()).toBe(false);
	});

	test('prices from the backend’s filters apply until they are removed', () => {
		const trip = sampleTrip({ segments: [TO_CHARLOTTE], one_way_price: 100 });
		// The copy keeps the flight key; only the hash and the price differ.
		trip.setFlightDataBackendFilters({ ...trip.flightData, data: 'other', one_way_price: 900 });
		expect([trip.getMetaHash(), trip.getCost()]).toEqual(['other', 900]);
		trip.setFlightDataBackendFilters(null);
		expect(trip.getCost()).toBe(100);
	});

	// The saving is the third number in the second field, in cents. 500 cents just reach the
	// minimum of 5 dollars and 499 don't; missing fields, null and text give undefined.
	test.each([
		['x|{"savings":[0,0,4550]}|y', 45.5],
		['x|{"savings":[0,0,500]}', 5],
		['x|{"savings":[0,0,499]}', undefined],
		['x|{"savings":[0,0]}', undefined],
		['x|{"savings":[0,0,"n/a"]}', undefined],
		['x|null', undefined],
		['x', undefined],
	])('the saving in %s is %s', (data, saving) => {
		expect(hiddenCity(data).calculateSavings()).toBe(saving);
	});

	test('an unreadable saving warns the developer and isn’t shown', () => {
		expect(hiddenCity('x|{broken').calculateSavings()).toBeUndefined();
		expect(console.warn).toHaveBeenCalledTimes(1);
		// Expects console.warn to be a mock already. Clearing its calls keeps this warning out of
		// later counts.
		jest.mocked(console.warn).mockClear();
	});

	test('the saving of separate tickets is relative to the round trip with the same return', () => {
		const departure = sampleTrip({ segments: [TO_CHARLOTTE], one_way_price: 10_000 });
		const reply = sampleReply([
			{ segments: [TO_CHARLOTTE], one_way_price: 9_000 },
			{ segments: [TO_LOS_ANGELES], one_way_price: 9_000 },
		]);
		const [first, second] = reply.itineraries.outbound.map(
			(itinerary) => new Trip(itinerary, reply, departure),
		);
		const outbound = {
			...departure.flightData,
			inbound: [
				{ flight: 'flight-9', data: '', round_trip_price: 19_001 },
				{ flight: 'flight-1', data: '', round_trip_price: 19_000 },
			],
		};
		// flight-0 isn't among the returns, so the first return's price applies: 19,001 - (10,000
		// + 9,000) = 1 cent.
		expect(first?.calculateSeparateTicketsSavings(outbound)).toBe(1);
		// flight-1 is found at 19,000, which equals both tickets together, and a saving of 0 is
		// not reported.
		expect(second?.calculateSeparateTicketsSavings(outbound)).toBeUndefined();
		expect(first?.calculateSeparateTicketsSavings(departure.flightData)).toBeUndefined();
	});

	test('a return to another airport of the same city matches its departure', () => {
		const out = sampleTrip({
			segments: ['AA1 JFK 2030-01-10T08:00:00-05:00 LHR 2030-01-10T20:00:00+00:00'],
		});
		const back = sampleTrip({
			segments: ['AA2 LGW 2030-01-17T08:00:00+00:00 EWR 2030-01-17T11:00:00-05:00'],
		});
		// JFK and EWR both become NYC, LHR and LGW both LON, so each side reads LONNYC.
		expect(back.getRoute()).toBe(out.getInboundRoute());
	});

	test('an itinerary whose flight is missing in the reply can still be rendered', () => {
		const trip = new Trip({ flight: 'gone', data: '' }, sampleReply([]));
		// The flight itself stays undefined; the other getters fall back to a record without
		// segments.
		expect(trip.getFlight()).toBeUndefined();
		expect([trip.getSrcCityName(), trip.getFormattedDuration(), trip.getFlightCode()]).toEqual([
			'',
			'',
			'',
		]);
	});
});
