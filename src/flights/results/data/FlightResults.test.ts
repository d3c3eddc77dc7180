/*
 * Runs a whole flight search, from opening to closing, against a backend that the test plays by
 * hand under fake timers. `open` creates the `results` under test, its requests collect in
 * `requests`, and a test answers or fails them through `last` and then reads `results.state`. Time
 * moves only through `settle` and `wait`, which makes the pause between polls exact. The
 * favourites that hold price alerts outlive a test, so they are cleared after each one.
 */
import { AnalyticsHelper } from '@/core/analytics/AnalyticsHelper';
import type { RequestType } from '@/core/backend/operations';
import { Router } from '@/core/backend/Router';
import { Passengers } from '@/core/passengers/Passengers';
import type { FlightSearch } from '@/core/searches/FlightSearch';
import { LocalDataStorage } from '@/core/storage/LocalDataStorage';
import type { FlightFilterSet } from '@/core/trip/FlightFilterSet';
import type { FlightSearchResponse } from '@/core/trip/FlightSearchResponse';
import { type SampleFlight, sampleReply } from '@/core/trip/sampleReply.fixture';
import { offeredFilters } from '../model/filters/filterOptions';
import { predictionRequest } from '../model/PricePrediction';
import { listContent } from '../model/results/ResultsState';
import { FlightResults } from './FlightResults';

const place = (code: string) => ({ title: code, subtitle: '', image: null, code, _slug: code });
const search: FlightSearch = {
	srcSuggestion: place('JFK'),
	dstSuggestion: place('LAX'),
	departureDate: '2030-01-10',
	returnDate: '2030-01-15',
	passengers: new Passengers(),
	fareClass: 'economy',
};
/**
 * One-way searches differ in more than the missing return: their filters work on the trips at
 * hand, without a request for new prices.
 */
const oneWay = { ...search, returnDate: undefined };

/**
 * The code also serves as `data`, which comes back as the trip's meta hash. That is why the tests
 * can compare lists such as ['AA1', 'DL1']. Prices are in cents.
 */
const flight = (code: string, details: Partial<SampleFlight> = {}): SampleFlight => ({
	segments: [`${code} JFK 2030-01-10T08:00:00-05:00 LAX 2030-01-10T11:00:00-08:00`],
	min_round_trip_price: 30_000,
	data: code,
	...details,
});
const back = (code: string, round_trip_price: number): SampleFlight => ({
	segments: [`${code} LAX 2030-01-15T08:00:00-08:00 JFK 2030-01-15T16:00:00-05:00`],
	round_trip_price,
	data: code,
});

type Reply = Partial<FlightSearchResponse>;
const found = (...flights: SampleFlight[]): Reply => sampleReply(flights);
/**
 * Marks a reply as unfinished, which makes the search poll again.
 */
const more = (reply: Reply): Reply => ({ ...reply, incomplete: true, show_loading: true });
/**
 * A first reply without any trips or airports while the backend is still collecting. It is
 * followed by a poll at once instead of after 5 seconds.
 */
const placeholder = more({
	info: { from: { city: '', airports: [] }, to: { city: 'update your search...', airports: [] } },
	itineraries: { outbound: [] },
});
/**
 * Departure and returns go through `sampleReply` together so that one reply describes all their
 * flights. Then all but the first move under it: AA1 with DL1 and DL2 becomes one outbound trip
 * with two inbound ones.
 */
const returnsOf = (departure: SampleFlight, ...options: SampleFlight[]): Reply => {
	const reply = sampleReply([departure, ...options]);
	const [chosen, ...inbound] = reply.itineraries.outbound;
	return { ...reply, itineraries: { outbound: chosen ? [{ ...chosen, inbound }] : [] } };
};

interface Request {
	type: RequestType;
	data: Record<string, unknown>;
	answer: (reply: Reply) => Promise<void>;
	fail: (error: Error) => Promise<void>;
	isCancelled: () => boolean;
}

/** Requests that wait for the test to answer them. */
let requests: Request[];
/**
 * The prefix covers both FLIGHT_SEARCH and FLIGHT_SEARCH_LAZY, and leaves out the changes of price
 * alerts.
 */
const flightRequests = () => requests.filter(({ type }) => type.startsWith('FLIGHT_SEARCH'));
/**
 * Gives the newest flight request even if it has been answered already. Answering it again does
 * nothing, because its promise is settled.
 */
const last = () => {
	const request = flightRequests().at(-1);
	if (!request) throw new Error('Nothing was asked');
	return request;
};
/**
 * Moving the clock by nothing still runs timers that are due and lets pending promise callbacks
 * finish.
 */
const settle = () => jest.advanceTimersByTimeAsync(0);
const wait = (seconds: number) => jest.advanceTimersByTimeAsync(seconds * 1000);

let results: FlightResults;
const open = (wanted: FlightSearch = search, filters?: FlightFilterSet) => {
	results = new FlightResults(wanted, filters);
	results.open();
};
/**
 * Follows the list on the screen: returns once a departure is chosen, departures before that.
 */
const shown = () => {
	const { departure, shownDepartures, shownReturns } = results.state;
	return (departure ? shownReturns : shownDepartures).map((trip) => trip.getMetaHash());
};
const chooseFirst = () => {
	const [departure] = results.state.shownDepartures;
	if (departure) results.chooseDeparture(departure);
};

/**
 * Stores a single price alert with id 7 for the route and dates of the search. Null filters mean
 * that the alert has none yet.
 */
const track = ({ departureDate, returnDate }: FlightSearch, filters: FlightFilterSet | null) =>
	LocalDataStorage.setFavorites([
		{
			id: 7,
			src: 'JFK',
			dst: 'LAX',
			depart_date: departureDate,
			return_date: returnDate ?? null,
			enabled: true,
			filters,
			price: 0,
			price_diff: 0,
			src_city: null,
			dst_city: null,
		},
	]);
/** What the backend was told about the route's price alert. */
const alertChanges = () =>
	requests.flatMap(({ data }) => (data.enabled === undefined ? [] : [data]));

beforeEach(() => {
	jest.useFakeTimers();
	requests = [];
	jest.spyOn(AnalyticsHelper, 'handleError').mockReturnValue();
	jest.spyOn(Router, 'requestJSON').mockImplementation(
		(type, data = {}, signal) =>
			new Promise<object>((resolve, reject) => {
				// The next change of a price alert waits for the last one, even in another test.
				if (type === 'FAVORITES_ADD') resolve({ success: true });
				// Cancelling rejects the promise, so the code under test also has to cope with an
				// error from a request that it gave up itself.
				signal?.addEventListener('abort', () => reject(new Error('Aborted')));
				// `data` is copied to record what was sent at that moment. `answer` and `fail`
				// return `settle()`, so awaiting them also waits for the reply to be processed.
				requests.push({
					type,
					data: { ...data },
					answer(reply) {
						resolve(reply);
						return settle();
					},
					fail(error) {
						reject(error);
						return settle();
					},
					isCancelled: () => signal?.aborted === true,
				});
			}),
	);
});
afterEach(() => {
	// Closing comes first, while the clock is still the fake one on which the next poll may be
	// waiting.
	results.close();
	jest.useRealTimers();
	jest.restoreAllMocks();
	LocalDataStorage.setFavorites(null);
});

describe('a search', () => {
	test('polls at once after an empty first reply, then every 5 seconds, at most five times', async () => {
		results = new FlightResults(search);
		// The screen is drawn before the first request leaves.
		expect(results.state.activity).toBe('loading');
		results.open();
		await last().answer(placeholder);
		// No pause after an empty reply: the first poll is due now.
		await wait(0);
		// Each round begins with its poll already sent. Round 1 sees 2 requests, the first one and
		// a poll, and round 5 sees 6. The last wait adds none, so 6 remains the total.
		for (let poll = 1; poll <= 5; poll++) {
			expect(flightRequests()).toHaveLength(poll + 1);
			expect(last().data).toMatchObject({
				poll: true,
				from: 'JFK',
				to: 'LAX',
				return: '2030-01-15',
			});
			await last().answer(more(found(flight('AA1'))));
			// At 4.9 seconds the next poll must not have left; the remaining 0.1 completes the 5
			// seconds.
			await wait(4.9);
			expect(flightRequests()).toHaveLength(poll + 1);
			await wait(0.1);
		}
		expect(flightRequests()).toHaveLength(6);
		expect(results.state.activity).toBeUndefined();
		expect(shown()).toEqual(['AA1']);
	});

	test('that has found nothing by the last poll can be repeated while the backend still collects', async () => {
		open();
		// Six rounds answer the first request and all five polls, so the search has used up its
		// polls with nothing found.
		for (let poll = 0; poll <= 5; poll++) {
			await last().answer(placeholder);
			await wait(5);
		}
		expect(listContent(results.state)).toBe('failed');
		results.load();
		await last().answer(found(flight('AA1')));
		expect(listContent(results.state)).toBe('trips');
	});

	test('whose flights are only hidden by the filters has not failed, even if more may come', async () => {
		// AA1 takes off at 8:00, outside the chosen range, so the list is empty although a trip
		// was found. That counts as 'nothing', not as 'failed'.
		open(oneWay, { departingTakeOff: { lower: 0, upper: 1 } });
		for (let poll = 0; poll <= 5; poll++) {
			await last().answer(more(found(flight('AA1'))));
			await wait(5);
		}
		expect(listContent(results.state)).toBe('nothing');
	});

	test('polls until the end, also if the backend sends its flags as 1 and "0"', async () => {
		open();
		await last().answer(Object.assign(found(), { incomplete: 1, show_loading: 1 }));
		expect(results.state.activity).toBe('polling');
		await wait(5);
		// The string "0" is truthy in JavaScript. Taken as it is, the reply would seem unfinished
		// and the refusal would not end the search.
		const refusal = { success: false, message: 'Busy', incomplete: '0' };
		await last().answer(Object.assign(found(), refusal));
		expect(results.state.error).toEqual(new Error('Busy'));
	});

	test('that replaces another cancels its request and polls for itself', async () => {
		open();
		const old = last();
		results.show({ ...search, departureDate: '2030-01-11' });
		expect(old.isCancelled()).toBe(true);
		// Lets the rejection of the cancelled request arrive, which must not end the loading of
		// the new search.
		await settle();
		expect(results.state.activity).toBe('loading');
		await last().answer(more(found(flight('AA2'))));
		await wait(5);
		expect(last().data).toMatchObject({ depart: '2030-01-11', poll: true });
		// Another number of passengers makes a new search, so it starts with a first request
		// instead of continuing the polls.
		results.show({ ...results.state.search, passengers: new Passengers(2) });
		expect(last().data).toMatchObject({ poll: false, 'counts[adults]': 2 });
	});

	test('opened again by a link leaves the details to the link’s trip', async () => {
		open(oneWay);
		await last().answer(found(flight('AA1')));
		const [trip] = results.state.shownDepartures;
		if (!trip) throw new Error('No trip');
		results.toggleDetails(trip);
		results.show(oneWay);
		// `toggleDetails` would close details that were still open. They open here only because
		// showing the search again has closed them.
		results.toggleDetails(trip);
		expect(results.state.selectedFlight).toBe(trip.getFlightKey());
	});

	test('shows an error when it fails, but a failed poll keeps the trips', async () => {
		open();
		await last().fail(new Error('Timeout'));
		expect(results.state).toMatchObject({ error: { message: 'Timeout' }, activity: undefined });
		// After the error the same search is loaded again. This time it has trips before the poll
		// fails, so the failure stays out of the state.
		results.load();
		await last().answer(more(found(flight('AA1'))));
		await wait(5);
		await last().fail(new Error('Timeout'));
		expect(results.state).toMatchObject({ error: undefined, activity: undefined });
		expect(shown()).toEqual(['AA1']);
	});

	test.each<[string, Reply, string]>([
		['an empty reply', {}, ''],
		['a refusal', { success: false, message: 'Busy' }, 'Busy'],
	])('fails on %s, but keeps the trips it has', async (_, refusal, message) => {
		open();
		// A refusal that is marked unfinished is no error yet: the search polls on. The next one
		// lacks the mark and ends it.
		await last().answer({ ...refusal, incomplete: true });
		expect(results.state).toMatchObject({ error: undefined });
		await wait(5);
		await last().answer(refusal);
		expect(results.state).toMatchObject({ error: { message }, activity: undefined });

		results.load();
		await last().answer(more(found(flight('AA1'))));
		await wait(5);
		await last().answer(refusal);
		expect(results.state.error).toBeUndefined();
		expect(shown()).toEqual(['AA1']);
	});

	test('keeps its trips when a poll brings only damaged ones', async () => {
		open();
		await last().answer(more(found(flight('AA1'))));
		await wait(5);
		// The itineraries are there but the flights they refer to are not, so none of the trips
		// can be read.
		await last().answer({ ...found(flight('AA1')), flights: {} });
		expect(shown()).toEqual(['AA1']);
	});

	test('reads a reply with empty members', async () => {
		const reply = found(flight('AA1', { one_way_price: 10_000 }));
		const { outbound = [] } = reply.itineraries ?? {};
		// PHP sends an empty record as a list.
		Object.assign(reply, { info: [], itineraries: { outbound, inbound: null } });
		open();
		await last().answer(reply);
		// An empty `info` names no airports, so there is nothing to offer as a filter.
		expect(offeredFilters(results.state.departures, 'departing')).not.toContain('dstAirports');
		chooseFirst();
		expect(shown()).toEqual([]);
	});

	test('without trips is no error', async () => {
		open();
		// An empty list with `success` is a valid result, unlike the bare `{}` that fails above.
		await last().answer({ success: true, itineraries: { outbound: [] } });
		expect(results.state).toMatchObject({ error: undefined, activity: undefined });
	});

	test.each([
		['economy', true],
		['business', false],
	] as const)('in %s has a price forecast: %s', async (fareClass, isForecast) => {
		open({ ...search, fareClass });
		await last().answer(found(flight('AA1')));
		expect(predictionRequest(results.state) !== undefined).toBe(isForecast);
	});

	test('stops polling when closed', async () => {
		open();
		await last().answer(more(found(flight('AA1'))));
		results.close();
		// Sixty seconds would be enough for all five polls if closing had left a timer behind.
		await wait(60);
		expect(flightRequests()).toHaveLength(1);
	});
});

describe('a chosen departure', () => {
	const departure = flight('AA1');
	// Flies on to SFO after the searched LAX, which makes it a hidden-city trip.
	const hidden = flight('AA1', {
		segments: [
			'AA1 JFK 2030-01-10T08:00:00-05:00 LAX 2030-01-10T11:00:00-08:00',
			'AA2 LAX 2030-01-10T13:00:00-08:00 SFO 2030-01-10T14:00:00-08:00',
		],
		count: 1,
		one_way_price: 10_000,
	});

	test('pauses the search for departures until the user goes back', async () => {
		open({ ...search, passengers: new Passengers(2) });
		await last().answer(more(found(departure)));
		// Choosing a departure asks for its returns with a request of another type, which names
		// the trip by its meta hash.
		chooseFirst();
		expect(last()).toMatchObject({
			type: 'FLIGHT_SEARCH_LAZY',
			data: { tripMeta: 'AA1', 'counts[adults]': 2 },
		});
		await last().answer(more(returnsOf(departure, back('DL1', 40_000), back('DL2', 50_000))));
		expect(shown()).toEqual(['DL1', 'DL2']);
		await wait(5);
		// After 5 seconds the second lazy request is a poll for returns. No further FLIGHT_SEARCH
		// was sent in the meantime.
		expect(flightRequests().map(({ type }) => type)).toEqual([
			'FLIGHT_SEARCH',
			'FLIGHT_SEARCH_LAZY',
			'FLIGHT_SEARCH_LAZY',
		]);
		const polledReturns = last();
		// Going back cancels the poll for returns and resumes the one for departures without
		// another pause.
		results.showDepartures();
		expect(polledReturns.isCancelled()).toBe(true);
		await wait(0);
		expect(last()).toMatchObject({ type: 'FLIGHT_SEARCH', data: { poll: true } });
		expect(shown()).toEqual(['AA1']);
	});

	test('is listed above its returns, even if the filters hide it', async () => {
		open(search, { airlines: { AA: false, DL: true } });
		await last().answer(found(departure, flight('DL1')));
		const listed = () => results.state.shownDepartures.map((trip) => trip.getMetaHash());
		expect(listed()).toEqual(['DL1']);
		const [hidden] = results.state.departures;
		if (hidden) results.chooseDeparture(hidden);
		// The airline filter hides AA1, but as the chosen departure it stays in the list, at the
		// top. After going back it is hidden again.
		expect(listed()).toEqual(['AA1', 'DL1']);
		// The filter applies to returns as well: AA2 stays hidden, and only DL2 from the next poll
		// is shown.
		await last().answer(more(returnsOf(departure, back('AA2', 40_000))));
		expect(shown()).toEqual([]);
		await wait(5);
		await last().answer(returnsOf(departure, back('AA2', 40_000), back('DL2', 50_000)));
		expect(shown()).toEqual(['DL2']);
		results.showDepartures();
		expect(listed()).toEqual(['DL1']);
	});

	test.each<[string, Reply, string]>([
		['shows that its returns are loading', { ...found(departure), incomplete: true }, 'searching'],
		['with a hidden city doesn’t load for ever', more(found(hidden)), 'nothing'],
	])('that a link opens as soon as it arrives %s', async (_, reply, content) => {
		open();
		const stop = results.store.subscribe(({ departures: [first] }) => {
			// Unsubscribing comes before the choice, because choosing changes the state and would
			// call this listener again.
			stop();
			if (first) results.chooseDeparture(first);
		});
		await last().answer(reply);
		expect(listContent(results.state)).toBe(content);
	});

	test('is cleared when the same search is opened again', async () => {
		open();
		await last().answer(found(departure));
		chooseFirst();
		results.show(search);
		// The same search keeps its trips and drops only the choice, so the list shows departures
		// again.
		expect(results.state.departure).toBeUndefined();
		expect(shown()).toEqual(['AA1']);
	});

	test('whose returns end a choice also ends its prices', async () => {
		const toBurbank = flight('DL1', {
			segments: ['DL1 JFK 2030-01-10T08:00:00-05:00 BUR 2030-01-10T11:00:00-08:00'],
		});
		open(search, { dstAirports: { LAX: false, BUR: true } });
		await last().answer(found(departure, toBurbank));
		// Answers the request for prices under the airport filter, in which DL1 rises from 30,000
		// to 35,000.
		await last().answer(found(departure, { ...toBurbank, min_round_trip_price: 35_000 }));
		chooseFirst();
		await last().answer(returnsOf(toBurbank, back('DL2', 35_000)));
		results.showDepartures();
		// Both departures are back at 30,000. With the airport choice gone, AA1 is listed again
		// and the 35,000 loaded for that choice no longer applies.
		expect(results.state.shownDepartures.map((trip) => trip.getCost())).toEqual([30_000, 30_000]);
	});

	test('without returns ends loading', async () => {
		open();
		await last().answer(found(departure));
		chooseFirst();
		// A reply without `itineraries` has to end the loading just as an empty list would.
		await last().answer({ success: true });
		expect(results.state.activity).toBeUndefined();
	});

	test('keeps the price of a return that a poll raises by more than a dollar', async () => {
		open();
		await last().answer(found(departure));
		chooseFirst();
		await last().answer(more(returnsOf(departure, back('DL1', 40_000), back('DL2', 50_000))));
		await wait(5);
		// DL1 rises by 101 cents, more than a dollar, and keeps its old 40,000. DL2 rises by
		// exactly 100 and takes the new price.
		await last().answer(returnsOf(departure, back('DL1', 40_101), back('DL2', 50_100)));
		expect(results.state.shownReturns.map((trip) => trip.getCost())).toEqual([40_000, 50_100]);
	});

	test('with a hidden city has only one-way returns, without a request', async () => {
		const sameCity = 'LAX 2030-01-15T08:00:00-08:00 EWR 2030-01-15T16:00:00-05:00';
		// Three candidates, of which only DL1 fits: it lands at EWR, which is accepted for a
		// search from JFK. DL2 flies on the day of departure instead of the 15th, and DL3 lands in
		// BOS.
		const alone = [
			{ segments: [`DL1 ${sameCity}`], one_way_price: 9000, data: 'DL1' },
			{ segments: [`DL2 ${sameCity.replaceAll('-15T', '-10T')}`], one_way_price: 9000 },
			{ segments: [`DL3 ${sameCity.replace('EWR', 'BOS')}`], one_way_price: 9000 },
		];
		const reply = sampleReply([hidden, ...alone]);
		const [outbound, ...inbound] = reply.itineraries.outbound;
		open();
		await last().answer({
			...reply,
			itineraries: { outbound: outbound ? [outbound] : [], inbound },
		});
		chooseFirst();
		// The returns were part of the first reply, as its `inbound` list, so choosing the
		// departure sends nothing.
		expect(flightRequests()).toHaveLength(1);
		expect(shown()).toEqual(['DL1']);
		expect(results.state.activity).toBeUndefined();
	});
});

describe('filters', () => {
	const nonstop = { stops: { none: true, one: false } };
	const onlyDelta = { airlines: { AA: false, DL: true } };
	// The usual answer to a request for prices under a filter: AA1 rises from 30,000 to 35,000.
	const dearer = found(flight('AA1', { min_round_trip_price: 35_000 }));

	test('of a round trip load new prices, which a reset drops', async () => {
		open();
		await last().answer(found(flight('AA1'), flight('DL1', { min_round_trip_price: 20_000 })));
		expect(shown()).toEqual(['DL1', 'AA1']);
		results.changeFilters(nonstop);
		const prices = last();
		expect(prices.data.filters).toBe(JSON.stringify(nonstop));
		await prices.answer(dearer);
		// The new prices are laid over the old ones. AA1 takes its 35,000, while DL1, which this
		// reply doesn't mention, keeps 20,000.
		expect(results.state.shownDepartures.map((trip) => trip.getCost())).toEqual([20_000, 35_000]);
		results.changeFilters({ ...nonstop, sort: 'duration' });
		expect(results.state.shownDepartures.map((trip) => trip.getCost())).toEqual([20_000, 35_000]);
		const late = last();
		results.resetFilters();
		expect(late.isCancelled()).toBe(true);
		// A reset removes the conditions but not the order of the list, and AA1 returns to the
		// 30,000 it had without filters.
		expect(results.state.filters).toEqual({ sort: 'duration' });
		expect(results.state.shownDepartures.map((trip) => trip.getCost())).toEqual([20_000, 30_000]);
	});

	test('keep the shown trips after a poll until the new prices have loaded', async () => {
		open(search, nonstop);
		await last().answer(more(found(flight('AA1'))));
		await last().answer(found(flight('AA1')));
		await wait(5);
		// Counted before the poll's reply. That reply brings the same trip at the same fare, so no
		// new prices are requested.
		const polls = flightRequests().length;
		await last().answer(more(found(flight('AA1'))));
		expect(flightRequests()).toHaveLength(polls);
		await wait(5);
		await last().answer(found(flight('AA1'), flight('DL1')));
		// DL1 is held back while the price that applies to it under the filter is loading. When
		// that request fails, DL1 is shown with the price it has.
		expect(shown()).toEqual(['AA1']);
		await last().fail(new Error('Timeout'));
		expect(shown()).toEqual(['AA1', 'DL1']);
	});

	test('don’t hide the first trips until their prices load, if those come with a poll', async () => {
		open(search, nonstop);
		await last().answer(placeholder);
		await wait(0);
		await last().answer(more(found(flight('AA1'))));
		expect(last().data.filters).toBe(JSON.stringify(nonstop));
		// The price request is still open, yet AA1 is shown: with nothing listed before, holding
		// it back would only leave the list empty.
		expect(shown()).toEqual(['AA1']);
	});

	test('don’t hide trips until their prices load, if the list is empty', async () => {
		const withStop = flight('DL1', {
			segments: [
				'DL1 JFK 2030-01-10T08:00:00-05:00 DEN 2030-01-10T10:00:00-07:00',
				'DL2 DEN 2030-01-10T11:00:00-07:00 LAX 2030-01-10T13:00:00-08:00',
			],
		});
		open(search, { stops: { none: false, one: true } });
		await last().answer(more(found(flight('AA1'))));
		await last().answer(found(flight('AA1')));
		// The filter wants one stop and AA1 has none, so the list is empty when the poll brings
		// DL1. DL1 therefore appears at once, without waiting for its price.
		expect(shown()).toEqual([]);
		await wait(5);
		await last().answer(found(flight('AA1'), withStop));
		expect(shown()).toEqual(['DL1']);
	});

	test('that hide all trips so far leave the list searching until all have loaded', async () => {
		open(oneWay, { stops: { none: false, one: true } });
		await last().answer(more(found(flight('AA1'))));
		// More trips may still pass the filter, so an empty list isn't final until a reply is no
		// longer marked unfinished.
		expect(listContent(results.state)).toBe('searching');
		await wait(5);
		await last().answer(found(flight('AA1')));
		expect(listContent(results.state)).toBe('nothing');
	});

	// The last column holds the `incomplete` flag of each reply in turn. Six times true covers the
	// first request and all five polls, after which the search ends without a final reply.
	test.each([
		['one way', oneWay, [true, false]],
		['a round trip', search, [true, false]],
		['a search without an end', search, [true, true, true, true, true, true]],
	])(
		'of a price alert may hide all trips until the last reply, but stay its own: %s',
		async (_, wanted, rounds) => {
			track(wanted, onlyDelta);
			open(wanted, onlyDelta);
			for (const incomplete of rounds) {
				expect(listContent(results.state)).toBe('searching');
				await last().answer({ ...found(flight('AA1')), incomplete });
				// The prices of a round trip.
				await last().answer(found(flight('AA1')));
				await wait(5);
			}
			// No Delta flight came, so the list lets go of the filter and shows AA1. The stored
			// alert keeps it.
			expect(results.state.filters).toBeUndefined();
			expect(shown()).toEqual(['AA1']);
			results.changeFilters({ sort: 'duration' });
			await settle();
			// A later change is merged with the alert's own filters. The order of the keys counts,
			// since the texts are compared as strings.
			const filters = JSON.stringify({ sort: 'duration', ...onlyDelta });
			expect(alertChanges()).toMatchObject([{ id: 7, filters, price: undefined }]);
		},
	);

	test('chosen during the search stay in the price alert, even if the list has to drop some', async () => {
		const chosen = { ...nonstop, ...onlyDelta };
		track(search, null);
		open();
		await last().answer(more(found(flight('AA1'))));
		results.changeFilters(chosen);
		await settle();
		// Puts the chosen filters into the stored alert, as they would be after the change sent
		// above.
		track(search, chosen);
		await last().answer(found());
		await wait(5);
		await last().answer(found(flight('AA1')));
		// The only trip flies with AA, so the airline choice is dropped while `nonstop`, which AA1
		// meets, remains. The single alert change below still holds both.
		expect(results.state.filters).toEqual(nonstop);
		await last().answer(dearer);
		expect(alertChanges()).toMatchObject([{ filters: JSON.stringify(chosen) }]);
	});

	test('that hide all trips so far outlast a lost connection', async () => {
		open(oneWay, onlyDelta);
		await last().answer(more(found(flight('AA1'))));
		await wait(5);
		await last().fail(new Error('Offline'));
		expect(listContent(results.state)).toBe('failed');
		results.load();
		// The filter survived the failure, because a lost connection doesn't prove that no Delta
		// flight exists. The repeated search then finds DL1.
		await last().answer(found(flight('AA1'), flight('DL1')));
		expect(shown()).toEqual(['DL1']);
	});

	// Whether the price request succeeds or fails must make no difference to the outcome of these
	// tests.
	describe.each<[string, (prices: Request) => Promise<void>]>([
		['arrive', (prices) => prices.answer(dearer)],
		['fail', (prices) => prices.fail(new Error('Timeout'))],
	])('that hide all trips, when their prices %s,', (_, end) => {
		test('don’t pass for a failure', async () => {
			open();
			await last().answer(found(flight('AA1')));
			results.changeFilters(nonstop);
			// Leaves an error for the prices behind, which the next change of filters has to
			// clear.
			await last().fail(new Error('Timeout'));
			results.changeFilters({ departingTakeOff: { lower: 0, upper: 1 } });
			// If these prices fail too, the traveller is warned again.
			expect(results.state.pricesError).toBeUndefined();
			await end(last());
			expect(listContent(results.state)).toBe('nothing');
		});

		test('don’t hide that the search has failed', async () => {
			open(search, onlyDelta);
			await last().answer(more(found(flight('AA1'))));
			// Held open until after the poll has failed. Its end, good or bad, must not replace
			// the poll's error or turn 'failed' into 'nothing'.
			const prices = last();
			await wait(5);
			await last().fail(new Error('Poll failed'));
			await end(prices);
			expect(listContent(results.state)).toBe('failed');
			expect(results.state.error).toEqual(new Error('Poll failed'));
		});
	});

	test('that hide all trips don’t pass for a failed poll if the search went on after it', async () => {
		open(search, { stops: { none: false, one: true } });
		await last().answer(more(found(flight('AA1'))));
		const prices = last();
		await wait(5);
		await last().fail(new Error('Timeout'));
		// The prices come with the unfinished mark, so the search continues with another poll
		// despite the failed one. The final reply then settles the matter as 'nothing'.
		await prices.answer(more(dearer));
		await wait(5);
		await last().answer(found(flight('AA1')));
		expect(listContent(results.state)).toBe('nothing');
	});

	test('don’t add polls when fares keep changing', async () => {
		open(search, nonstop);
		for (let round = 0; round < 30; round++) {
			const request = last();
			// The fare differs in each round, from 30,000 to 30,029, which gives the filter a
			// reason to ask for prices again.
			const fare = flight('AA1', { min_round_trip_price: 30_000 + round });
			await request.answer(more(found(fare)));
			// If the answer has triggered a new request, the next round answers that. If not, the
			// clock moves on to the next poll.
			if (last() === request) await wait(5);
		}
		const polls = () => flightRequests().filter(({ data }) => data.poll === true).length;
		expect(polls()).toBe(5);

		// Another filter asks for new prices, and their unfinished reply allows one more poll
		// although the five are used up.
		results.changeFilters({ stops: { none: false, one: true } });
		await last().answer(more(found(flight('AA1'))));
		await wait(5);
		expect(polls()).toBe(6);
	});

	test('of a one-way search send no request, even when it is opened again', async () => {
		open(oneWay);
		await last().answer(found(flight('AA1')));
		results.changeFilters(nonstop);
		// Only the title of the destination differs, so this is the same search and its trips
		// stay.
		results.show(
			{ ...oneWay, dstSuggestion: { ...place('LAX'), title: 'Los Angeles' } },
			{ sort: 'duration' },
		);
		expect(results.state.filters).toEqual({ sort: 'duration' });
		results.show(oneWay, onlyDelta);
		// The search is complete and has no Delta flight, so the filter would hide everything and
		// is dropped.
		expect(shown()).toEqual(['AA1']);
		expect(flightRequests()).toHaveLength(1);
	});

	test('of another route drop what hides all trips, even when the search changes twice in a row', async () => {
		open(oneWay, { ...onlyDelta, dstAirports: { LAX: false, BUR: true } });
		results.replace({ ...oneWay, srcSuggestion: place('BOS') }, results.state.filters);
		// The second change comes before the first has any reply, and must still treat the filters
		// as taken over from another route.
		results.replace(
			{ ...results.state.search, departureDate: '2030-01-11' },
			results.state.filters,
		);
		await last().answer(more(found(flight('AA1'), flight('AA2'))));
		// Filters taken over from another route are dropped with the first trips they hide, even
		// though more may come. Those of a link, below, stay while the search goes on.
		expect(results.state.filters).toBeUndefined();
		expect(shown()).toEqual(['AA1', 'AA2']);
		// A link brings its own filters.
		results.show(oneWay, onlyDelta);
		await last().answer(more(found(flight('AA1'))));
		expect(shown()).toEqual([]);
	});

	test('stored with a price alert apply to the first trips, not over a later choice', async () => {
		track(oneWay, { sort: 'duration' });
		open(oneWay);
		await last().answer(placeholder);
		await wait(0);
		// The placeholder had no trips, so this is the reply with which the alert's stored order
		// takes effect.
		await last().answer(more(found(flight('AA1'))));
		expect(results.state.filters).toEqual({ sort: 'duration' });
		results.changeFilters({ sort: 'value' });
		await wait(5);
		await last().answer(found(flight('AA1')));
		expect(results.state.filters).toEqual({ sort: 'value' });
		// As after a lost connection.
		results.load();
		await last().answer(found(flight('AA1')));
		// Loading again must not bring back the stored 'duration' over the traveller's 'value'.
		expect(results.state.filters).toEqual({ sort: 'value' });
		expect(alertChanges()).toMatchObject([
			{ id: 7, enabled: true, price: 30_000, filters: '{"sort":"value"}' },
		]);
	});

	test('of a link stay out of a price alert until the user changes them', async () => {
		const withStop = { stops: { none: false, one: true } };
		track(search, null);
		open(search, nonstop);
		await last().answer(found(flight('AA1')));
		await last().answer(dearer);
		// A new order alone doesn't make the link's filters the traveller's own, so the alert is
		// still untouched afterwards.
		results.changeFilters({ ...nonstop, sort: 'duration' });
		await last().answer(dearer);
		expect(alertChanges()).toEqual([]);

		results.changeFilters(withStop);
		// Lets the first change of the alert go out before the next one is made.
		await settle();
		// Equal to the link's filters, but now chosen by the traveller, so it reaches the alert.
		results.changeFilters(nonstop);
		await last().answer(dearer);
		const chosen = [withStop, nonstop].map((filters) => ({
			id: 7,
			filters: JSON.stringify(filters),
		}));
		expect(alertChanges()).toMatchObject(chosen);

		// Filters from a link once more: the alert keeps the two changes made by hand and gets no
		// third.
		results.show(search, withStop);
		results.load();
		await last().answer(found(flight('AA1')));
		await last().answer(dearer);
		expect(alertChanges()).toMatchObject(chosen);
	});

	test('in another cabin leave the price alert of the route as it is', async () => {
		track(oneWay, null);
		// The cabin is all that differs from the tracked search, and it is enough to keep the
		// chosen filters out of the alert.
		open({ ...oneWay, fareClass: 'business' });
		await last().answer(found(flight('AA1')));
		results.changeFilters(nonstop);
		await settle();
		expect(alertChanges()).toEqual([]);
	});
});
