/*
 * Checks how `HotelResults` turns route changes, replies and taps into the state of its store.
 * `Router.requestJSON` is replaced by promises that stay pending in `requests` until a test calls
 * `answer` or `fail`, so replies can arrive in any order. Each test starts with a screen that is
 * already open, which means its first hotel search has been sent and the timer for slow searches
 * is running.
 */
import { AnalyticsHelper } from '@/core/analytics/AnalyticsHelper';
import { Router } from '@/core/backend/Router';
import { type HotelSearch, hotelSearchIn } from '@/core/searches/HotelSearch';
import { HotelResults } from './HotelResults';

/** Each test uses another city, because equal requests that are still pending are shared. */
let cities = 0;
let route: HotelSearch;
const until = (checkout: string) => ({ ...route, checkout });

interface Request {
	type: string;
	checkout: unknown;
	answer: (hotelName: string) => Promise<void>;
	fail: () => Promise<void>;
}

const replyWith = (name: string) => ({
	success: true,
	hotels: [
		{
			id: 1,
			name,
			location: { lat: 1, lng: 1 },
			ratings: { review_rating: 8, star_rating: 3 },
		},
	],
});

/** Requests that wait for the test to answer them. */
let requests: Request[];
let results: HotelResults;
/**
 * Opening also asks for the city's hotel locations, so those requests must be filtered out.
 */
const searches = () => requests.filter(({ type }) => type === 'HOTEL_SEARCH');
const names = () => results.state.hotels.map(({ name }) => name);

beforeEach(() => {
	jest.useFakeTimers({ now: new Date('2030-01-01') });
	requests = [];
	const city = { objectID: `${++cities}`, city: 'Rome' };
	route = hotelSearchIn(city, '2030-05-01', '2030-05-03');
	jest.spyOn(AnalyticsHelper, 'handleError').mockReturnValue();
	jest.spyOn(Router, 'requestJSON').mockImplementation(
		(type, data) =>
			new Promise((resolve, reject) => {
				const settled = async (settle: () => void) => {
					settle();
					// Advancing by zero lets the pending promise callbacks run, so the state is up
					// to date when `answer` or `fail` returns.
					await jest.advanceTimersByTimeAsync(0);
				};
				requests.push({
					type,
					checkout: data?.checkout,
					answer: (name) => settled(() => resolve(replyWith(name))),
					fail: () => settled(() => reject(new Error('Timeout'))),
				});
			}),
	);
	results = new HotelResults(route);
	results.open();
});

afterEach(() => results.close());

test('only the reply to the last search counts, even if an earlier one arrives later', async () => {
	results.follow(until('2030-05-04'));
	results.follow(until('2030-05-05'));
	expect(searches().map(({ checkout }) => checkout)).toEqual([
		'2030-05-03',
		'2030-05-04',
		'2030-05-05',
	]);
	const [first, second, third] = searches();
	// The first request is no longer the latest, so its failure neither ends the loading nor shows
	// an error.
	await first?.fail();
	expect(results.state).toMatchObject({ isLoading: true, error: undefined });
	await third?.answer('Third');
	await second?.answer('Second');
	expect(names()).toEqual(['Third']);
});

test('parameters for the same hotels start no new search', () => {
	// The name differs but the city's id does not, so the request would be equal and none is sent.
	results.follow({ ...route, city: { ...route.city, city: 'Roma' } });
	expect(searches()).toHaveLength(1);
});

test('a stay that has passed while the screen was open becomes tonight', () => {
	// The clock moves past the stay after the screen has opened, so `follow` has to renew the
	// dates while keeping the new room count.
	jest.setSystemTime(new Date('2030-05-10T12:00'));
	results.follow({ ...route, rooms: 2 });
	expect(results.state.search).toMatchObject({ checkin: '2030-05-10', rooms: 2 });
	expect(searches().at(-1)?.checkout).toBe('2030-05-11');
});

test('a retry requests only the hotels', async () => {
	await searches()[0]?.fail();
	expect(results.state).toMatchObject({ isLoading: false, error: new Error('Timeout') });
	// Remembers the count before the retry, so that the slice holds just what `load` sends. The
	// locations are requested by `#start`, which a retry bypasses.
	const sent = requests.length;
	results.load();
	expect(requests.slice(sent).map(({ type }) => type)).toEqual(['HOTEL_SEARCH']);
	await searches()[1]?.answer('Inn');
	expect(results.state).toMatchObject({ isLoading: false, error: undefined });
	expect(names()).toEqual(['Inn']);
});

test('a search counts as slow until its reply arrives', async () => {
	// One millisecond before the limit of 1500, and then exactly on it.
	await jest.advanceTimersByTimeAsync(1499);
	expect(results.state.isSlow).toBe(false);
	await jest.advanceTimersByTimeAsync(1);
	expect(results.state.isSlow).toBe(true);
	await searches()[0]?.answer('Inn');
	expect(results.state.isSlow).toBe(false);

	results.follow(until('2030-05-04'));
	// A failure has to stop the timer too, or the search would turn slow after it had ended.
	await searches()[1]?.fail();
	await jest.advanceTimersByTimeAsync(5000);
	expect(results.state.isSlow).toBe(false);
});

test('the list reopens where it was, but at its top after a change of the filters', async () => {
	await searches()[0]?.answer('Inn');
	const { hotels } = results.state;
	// Puts a hotel with another id in front, so hotel 1, the first one seen, moves to index 1.
	const longList = [...hotels.map((hotel) => ({ ...hotel, id: 2 })), ...hotels];
	results.didSee(hotels, 1);
	expect(results.startOf(longList)).toBe(1);
	results.resetFilters({ keepsOrder: true });
	// The reset forgets the hotel seen, so the lookup gives -1, which is raised to 0.
	expect(results.startOf(longList)).toBe(0);
});

test('the map opens only with a region, the list always', async () => {
	results.toggleMap();
	expect(results.state.showMap).toBe(false);
	await searches()[0]?.answer('Inn');
	results.toggleMap();
	expect(results.state.showMap).toBe(true);

	// The new search drops the region but leaves the map open, and closing it must still work.
	results.follow(until('2030-05-04'));
	expect(results.state).toMatchObject({ showMap: true, mapRegion: undefined });
	results.toggleMap();
	expect(results.state.showMap).toBe(false);
});
