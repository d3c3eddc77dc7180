/*
 * Checks how hotels for the map are requested, cached, cancelled and reported.
 * `Router.requestJSON` is replaced, and one `HotelLocationSearch` serves all tests and pushes what
 * it finds into `taken`. Time is faked, so polling and cache expiry run without waiting. Because
 * the spy, the storage and `taken` are shared, they are emptied before each test, and closing the
 * search afterwards stops any polling.
 */
import { AnalyticsHelper } from '@/core/analytics/AnalyticsHelper';
import { Router } from '@/core/backend/Router';
import { MapHelpers } from '@/core/maps/MapHelpers';
import { hotelSearchOf } from '@/core/searches/HotelSearchParams';
import type { HotelLocations } from '../model/HotelMapObject';
import { HotelLocationSearch } from './HotelLocationSearch';

const search = { ...hotelSearchOf(), checkin: '2030-05-01', checkout: '2030-05-03' };
const region = MapHelpers.getRegion({ latitude: 40, longitude: -74 }, 8);
const place = { lat: 40, lng: -74 };
const known = { hotel_id: 7, location: place, detail: { name: 'Inn' } };
const bare = { hotel_id: 8, location: place, detail: null };

const requestJSON = jest.spyOn(Router, 'requestJSON');
const answer = (reply: object) => requestJSON.mockResolvedValue(reply);
const taken: HotelLocations[] = [];
const locations = new HotelLocationSearch((found) => taken.push(found));

/** The replies as ids, with "?" for hotels without details, and whether more follow. */
const answers = () =>
	taken.map(({ items, incomplete }) => [
		...items.map(({ id, details }) => `${id}${details ? '' : '?'}`),
		...(incomplete ? ['…'] : []),
	]);

beforeEach(() => {
	jest.useFakeTimers({ now: new Date('2030-01-01') });
	localStorage.clear();
	taken.length = 0;
	requestJSON.mockReset();
});

afterEach(() => locations.close());

/** The seconds after which requests are sent, if each reply takes `secondsPerAnswer`. */
async function requestTimes(reply: object, secondsPerAnswer = 0) {
	const start = Date.now();
	const times: number[] = [];
	requestJSON.mockImplementation(async () => {
		// Rounds to tenths of a second: 900 ms becomes 9, then 0.9.
		times.push(Math.round((Date.now() - start) / 100) / 10);
		await new Promise((resolve) => setTimeout(resolve, secondsPerAnswer * 1000));
		return reply;
	});
	locations.findInArea(search, region);
	await jest.advanceTimersByTimeAsync(90_000);
	return times;
}

test('an area is requested again until it is complete or half a minute has passed', async () => {
	const more = { items: [], incomplete: true };
	// The times are running sums of the pauses: 0.9, then 0.9 + 2 = 2.9, up to 24.9. The eighth
	// request has no pause after it, so the series ends there.
	expect(await requestTimes(more)).toEqual([0, 0.9, 2.9, 5.9, 9.9, 14.9, 19.9, 24.9]);
	// With 8 seconds per reply, the second request leaves at 8 + 0.9 = 8.9. The fourth is answered
	// at 37.9, and after its pause more than 30 seconds have passed, so no fifth follows.
	expect(await requestTimes(more, 8)).toEqual([0, 8.9, 18.9, 29.9]);
	// The string 'true' is not the boolean, so the reply counts as complete.
	expect(await requestTimes({ items: [], incomplete: 'true' })).toEqual([0]);
});

test('a city is requested once, and its hotels are reused for the areas in it', async () => {
	answer({ items: [bare, known, { ...known, hotel_id: null }], incomplete: true });
	await locations.findInCity(search);
	await jest.advanceTimersByTimeAsync(60_000);
	expect(requestJSON).toHaveBeenCalledTimes(1);

	answer({});
	await locations.findInArea(search, region);
	// The city's reply drops the item without an id. The area then starts with hotel 7 from the
	// cache, which skips hotel 8 for its missing details, and the last entry is the empty reply.
	expect(answers()).toEqual([['8?', '7', '…'], ['7'], []]);

	taken.length = 0;
	// Another stay, an area elsewhere and a wait of ten minutes each miss the cache, so each
	// search delivers just its empty reply.
	await locations.findInArea({ ...search, checkout: '2030-05-04' }, region);
	await locations.findInArea(search, { ...region, latitude: 50 });
	await jest.advanceTimersByTimeAsync(600_000);
	await locations.findInArea(search, region);
	expect(answers()).toEqual([[], [], []]);
});

test('the area is sent in the format that the backend expects', async () => {
	answer({});
	const area = { latitude: 40, latitudeDelta: 1, longitude: -74, longitudeDelta: 2 };
	await locations.findInArea(search, area);
	// Each delta is split evenly around the centre: 40 ± 0.5 and -74 ± 1.
	expect(requestJSON.mock.lastCall?.[1]).toEqual({
		region: '{"max_lat": 40.5, "min_lat": 39.5, "max_lng": -73, "min_lng": -75}',
		checkin: '2030-05-01',
		checkout: '2030-05-03',
		num_rooms: 1,
		num_adults: 2,
		num_children: 0,
	});
});

test('a new search cancels the previous one, and only real failures are reported', async () => {
	const handleError = jest.spyOn(AnalyticsHelper, 'handleError').mockImplementation();
	requestJSON.mockImplementationOnce(
		(_type, _data, signal) =>
			new Promise((_, reject) => {
				signal?.addEventListener('abort', () => reject(new Error('Aborted')));
			}),
	);
	const overtaken = locations.findInCity(search);
	answer({ items: [known] });
	// Awaiting the overtaken search as well shows that its abort ends quietly instead of
	// rejecting.
	await Promise.all([locations.findInArea(search, region), overtaken]);
	expect(answers()).toEqual([['7']]);
	expect(handleError).not.toHaveBeenCalled();

	requestJSON.mockRejectedValue(new Error('Timeout'));
	await locations.findInCity(search);
	expect(handleError).toHaveBeenCalledTimes(1);
});
