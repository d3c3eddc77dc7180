/** @jest-environment node */
import type { FlightItinerary, FlightSearchResponse } from '@/core/trip/FlightSearchResponse';
import { hiddenCitySaving } from '@/core/trip/flightFacts';
import { operations } from './operations';

/** Of the long-time user. */
const Cookie = `session=${'0'.repeat(32)}${Buffer.from('traveler@example.com').toString('hex')}`;

/**
 * Hono's `request` answers within the process, so no server or port is needed. A form turns the
 * request into a POST; without one it is a GET.
 */
const send = (path: string, form?: Record<string, string>) =>
	operations.request(path, {
		headers: { Cookie },
		...(form && { method: 'POST', body: new URLSearchParams(form).toString() }),
	});

const search = async (path: string, form?: Record<string, string>): Promise<FlightSearchResponse> =>
	(await send(path, form)).json();

const route = '/search.php?from=NYC&to=LAX&depart=2030-05-08&return=2030-05-15';

/**
 * A new search and two polls, sent one after the other because the replies depend on how many came
 * before.
 */
async function completeSearch() {
	const replies = [];
	for (const poll of [false, true, true]) replies.push(await search(`${route}&poll=${poll}`));
	return replies;
}

// Has to stay the first test with this route: as its last line shows, a completed search is
// answered in full at once, and the empty first round would not come again.
test('a search is answered in rounds and then at once', async () => {
	const replies = await completeSearch();
	const found = replies.map(({ itineraries }) => itineraries.outbound.length);
	expect(replies.map(({ incomplete }) => incomplete)).toEqual([true, true, false]);
	expect(replies[0]?.info.to.city).toBe('update your search...');
	expect(found[0]).toBe(0);
	expect(found[1]).toBeGreaterThan(0);
	expect(found[2]).toBeGreaterThan(found[1] ?? 0);
	expect(await search(`${route}&poll=false`)).toEqual(replies[2]);
});

test('flights can be flown: in order, in the time they say, and all named', async () => {
	const reply = (await completeSearch())[2];
	if (!reply) throw new Error('No reply');
	for (const { flight } of [...reply.itineraries.outbound, ...(reply.itineraries.inbound ?? [])]) {
		// Holds the landing of the previous segment, so that each take-off is compared with it;
		// the first is compared with 0.
		let before = 0;
		for (const { airline, departure, arrival, duration } of reply.flights[flight]?.segments ?? []) {
			const [takeOff, landing] = [Date.parse(departure.time), Date.parse(arrival.time)];
			expect(takeOff).toBeGreaterThan(before);
			// `Date.parse` counts milliseconds and `duration` seconds: a flight of two hours has
			// 7,200,000 / 1000 = 7200.
			expect(duration).toBe((landing - takeOff) / 1000);
			expect(reply.airlines[airline]?.name).toBeTruthy();
			expect(reply.cities[arrival.airport]?.name).toBeTruthy();
			before = landing;
		}
		// Still 0 if a flight has no segments, in which case the loop above would have checked
		// nothing.
		expect(before).toBeGreaterThan(0);
	}
});

test('the price of a departure is that of its cheapest return', async () => {
	const reply = (await completeSearch())[2];
	// Departures with a one-way price are passed over, as the test needs one that is priced
	// together with its return.
	const departure = reply?.itineraries.outbound.find(({ one_way_price }) => !one_way_price);
	const trip = departure && reply?.flights[departure.flight]?.data;
	const returns = '/search_lazy.php?return=2030-05-15';
	const form = { trip: trip ?? '', 'counts[adults]': '1' };
	// This starts the search for returns; its reply is dropped, and the one to the poll below is
	// read.
	await search(returns, form);
	const [chosen] = (await search(`${returns}&poll=true`, form)).itineraries.outbound;
	// A return without a price counts as infinite and can't become the lowest. An empty list gives
	// infinity as well, so the test fails instead of passing unnoticed.
	const prices = chosen?.inbound?.map(({ round_trip_price }) => round_trip_price ?? Infinity) ?? [];
	expect(Math.min(...prices)).toBe(departure?.min_round_trip_price);
});

/**
 * Prefers the price of the round trip, and puts a flight without any price last.
 */
const priceOf = ({ min_round_trip_price, one_way_price }: FlightItinerary) =>
	min_round_trip_price ?? one_way_price ?? Infinity;

test('a family saves as much more as it pays', async () => {
	const amountsFor = async (party: string) =>
		(await search(`${route}&filters={}${party}`)).itineraries.outbound.map((one) => ({
			price: priceOf(one),
			saving: hiddenCitySaving(one.data) ?? 0,
		}));
	const alone = await amountsFor('');
	// Two adults and a child pay 2.8 times the price of one adult, so the child counts as 0.8. A
	// price of 100 with a saving of 50 becomes 280 with 140. The lists are compared in order, so
	// the party mustn't change the order of the flights either.
	expect(await amountsFor('&counts[adults]=2&counts[children]=1')).toEqual(
		alone.map(({ price, saving }) => ({
			price: Math.round(price * 2.8),
			saving: Math.round(saving * 2.8),
		})),
	);
});

test('a price alert has the lowest price of its search', async () => {
	const { alerts } = await (await send('/price_alerts.php')).json();
	// Without this check, an empty list would skip the loop and pass.
	expect(alerts).toHaveLength(4);
	for (const { src, dst, depart_date, return_date, filters, passengers, price } of alerts) {
		// An alert for a one-way flight has no return date; the empty text keeps the word "null"
		// out of the query.
		const dates = `depart=${depart_date}&return=${return_date ?? ''}`;
		const party = passengers ? '&counts[adults]=2&counts[children]=1' : '';
		const found = await search(
			`/search.php?from=${src}&to=${dst}&${dates}&filters=${filters}${party}`,
		);
		// A search without flights gives infinity here and fails.
		expect(price).toBe(Math.min(...found.itineraries.outbound.map(priceOf)));
	}
});

test('the list of bookings shows what a flight cost with its insurance', async () => {
	const trip = (await completeSearch())[2];
	const [flight] = Object.values(trip?.flights ?? {});
	const { tiny } = await (await send('/book.php', { trip: flight?.data ?? '' })).json();
	const { misc } = await (await send(`/book_with_tarvolin.php?tiny=${tiny}`)).json();
	// The fee of 7.99 and the insurance of 20 make up the 27.99 expected below. The baggage
	// service isn't selected, so its 5.99 must not be counted.
	const order = {
		tiny,
		'cost[expected]': misc.chargeData.cost,
		'cost[fare_class]': 'basic-economy',
		'cost[fee][amount]': '7.99',
		'insurance[selected]': 'true',
		'insurance[cost]': '20',
		'baggage_service[selected]': 'false',
		'baggage_service[cost]': '5.99',
	};
	const { job_id } = await (await send('/book_with_tarvolin.php', order)).json();
	// Moves the clock three seconds ahead instead of waiting for the booking job. The clock isn't
	// set back here, so the tests below run with fake timers too.
	jest.useFakeTimers({ now: Date.now() + 3000 });
	await send(`/book_with_tarvolin.php?tiny=${tiny}&jobId=${job_id}`);
	const { bookings } = await (await send('/bookings.php')).json();
	// Expects the new booking at the top of the list. `toBeCloseTo` allows for the rounding errors
	// of adding decimals.
	expect(Number(bookings[0].cost)).toBeCloseTo(misc.chargeData.cost + 27.99);
});

test('a redirect leads to web pages only', async () => {
	const leadsTo = async (next: string) =>
		(await send(`/redirect.php?next=${encodeURIComponent(next)}`)).headers.get('Location');
	expect(await leadsTo('https://example.com/a?b=1')).toBe('https://example.com/a?b=1');
	// The address may also come in base64.
	expect(await leadsTo(btoa('https://example.com/a'))).toBe('https://example.com/a');
	expect(await leadsTo('javascript:alert(1)')).toBe('http://localhost/');
});

test('a city with several airports has the hotels of each of them', async () => {
	const hotelsNear = async (airport: string) =>
		(await send(`/hotel_search.php?airport=${airport}&limit=3`)).text();
	// Makes sure that there are hotels at all: two equal refusals would pass the next line.
	expect(await hotelsNear('TYO')).toContain('"hotels":[{');
	expect(await hotelsNear('TYO')).toBe(await hotelsNear('NRT'));
});

test('no place has a name in Japanese letters', async () => {
	// `toMatchObject` ignores other fields, but an empty array matches nothing except an empty
	// array.
	expect(await (await send('/hint.php?term=東京')).json()).toMatchObject({ hints: [] });
});
