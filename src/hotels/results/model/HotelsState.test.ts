/*
 * Checks the state changes of the hotel results as plain functions, without a store or requests.
 * `after` applies changes in order to a new state, and `ids` reads which hotels would be
 * displayed, in their order. The cases cover the automatic filters, the position of the map, the
 * merging of map hotels into the list, and what survives a new search.
 */
import { type HotelResult, readHotel } from '@/core/hotels/HotelResult';
import { hotelSearchIn } from '@/core/searches/HotelSearch';
import type { HotelMapObject } from './HotelMapObject';
import {
	changeFilters,
	displayedHotels,
	type HotelsState,
	newHotels,
	replaceSearch,
	resetFilters,
	takeHotels,
	takeLocations,
} from './HotelsState';

const rome = { objectID: '1', city: 'Rome' };
const search = hotelSearchIn(rome);

function hotel(id: number, facts: Partial<HotelResult> = {}): HotelResult {
	// The value rating equals the id, so lists sorted by value show higher ids first. The id also
	// sets both coordinates, which decides whether a hotel lies in a box.
	const ratings = { review_rating: 8, star_rating: 3, value_rating: id };
	const made = readHotel({ id, name: `${id}`, location: { lat: id, lng: id }, ratings, ...facts });
	if (!made) throw new Error('No hotel');
	return made;
}

const bestDeals = (count: number) =>
	Array.from({ length: count }, (_, id) =>
		hotel(id + 1, { rates: { tarvolin_new_rate: 60, tarvolin_rate: 50 } }),
	);

function after(...changes: ((state: HotelsState) => Partial<HotelsState>)[]) {
	const state = newHotels(search);
	// Each change sees the result of the ones before it, and keys it leaves out keep their values.
	for (const change of changes) Object.assign(state, change(state));
	return state;
}

const found = (hotels: HotelResult[], city?: object) => (state: HotelsState) =>
	takeHotels(state, { hotels, amenities: {}, city });

const ids = (state: HotelsState) => displayedHotels(state).map(({ id }) => id);

test('only the first results switch to the best deals, if there are enough', () => {
	// Twelve deals are enough to hide hotel 99, eleven are not. Earlier results or a reset also
	// prevent the switch, and later results without deals turn it off again.
	const mixed = [...bestDeals(12), hotel(99)];
	expect(ids(after(found(mixed)))).not.toContain(99);
	expect(ids(after(found([...bestDeals(11), hotel(99)])))).toContain(99);
	expect(ids(after(found([hotel(1)]), found(mixed)))).toContain(99);
	expect(ids(after(found(mixed), () => resetFilters(), found(mixed)))).toContain(99);
	expect(after(found(mixed), found([hotel(99)])).filtersState?.bestDealsOnly).toBe(false);
});

test('unrated hotels are hidden until the filters are reset', () => {
	const unrated = hotel(5, { ratings: {} });
	const state = after(found([hotel(1), hotel(2), unrated]));
	expect(ids(state)).toEqual([2, 1]);
	// Hotel 5 has no value rating, so it comes last despite its higher id.
	expect(ids({ ...state, ...resetFilters('value') })).toEqual([2, 1, 5]);
});

test('only the first hotels with a location position the map', () => {
	const bare = (id: number): HotelMapObject => ({ id, location: { lat: 40 + id, lng: 10 } });
	const locations = { items: [bare(0), bare(2)], incomplete: true };
	const placed = after((state) => takeLocations({ ...state, showMap: true }, locations));
	// Halfway between the latitudes 40 and 42.
	expect(placed.mapRegion?.latitude).toBe(41);
	expect([placed.mapMoves, placed.isIncomplete]).toEqual([1, true]);
	const later = { ...placed, ...found([hotel(1)])(placed) };
	// Compares identity: the hotels that arrive later join the map objects but leave the region
	// untouched.
	expect(later.mapRegion).toBe(placed.mapRegion);
	expect(later.mapObjects.map(({ id }) => id)).toEqual([0, 2, 1]);

	const city = { ...rome, _geoloc: { lat: 50, lng: 10 } };
	expect(replaceSearch(later, search).mapRegion).toBeUndefined();
	const next = { ...later, ...replaceSearch(later, { ...search, city }) };
	expect(next.mapRegion?.latitude).toBe(50);
	// A region taken from the city's own position is provisional: the first hotels found still
	// move the map, here to latitude 1.
	expect(found([hotel(1)])(next).mapRegion?.latitude).toBe(1);
});

test('a list beside the map adds the visible hotels to the results, without duplicates', () => {
	// The rates mark the map's copy of hotel 1, so the test can tell which copy is displayed.
	const dear = { rates: { ridevadir_low_rate: 300 } };
	const items = [hotel(1, dear), hotel(3), hotel(9)].map((details) => ({
		id: details.id,
		location: details.location,
		details,
	}));
	const state = after(
		(before) => takeLocations(before, { items, incomplete: false }),
		found([hotel(1), hotel(2)]),
	);
	expect(ids(state)).toEqual([2, 1]);
	// The box spans 0 to 5 both ways, so it holds hotels 1 and 3 but not 9.
	const moved: HotelsState = { ...state, showMap: true, bBox: [0, 0, 5, 5] };
	expect(ids(moved)).toEqual([3, 2, 1]);
	// The third hotel is number 1, and its missing rates show that the copy from the results wins.
	expect(displayedHotels(moved)[2]?.rates).toBeUndefined();
	expect(ids({ ...moved, ...changeFilters({ hotelName: '3' }) })).toEqual([3]);

	const alone = { ...moved, showMap: false };
	expect(ids(alone)).toEqual([2, 1]);
	// Without results, the map's hotels in the box fill the list even though the map is closed.
	expect(ids({ ...alone, hotels: [] })).toEqual([3, 2, 1]);
});

test('another search keeps the filters and drops the results', () => {
	const city = { city: 'Roma', permalink: 'https://example.com/roma' };
	const state = after(found([hotel(1)], city), () => changeFilters({ stars: '4' }));
	// The city in the reply replaces the searched one, and its permalink becomes the link to
	// share.
	expect([state.search.city.city, state.shareLink]).toEqual(['Roma', city.permalink]);
	const next = { ...state, ...replaceSearch(state, search) };
	expect(next).toMatchObject({ hotels: [], mapObjects: [], filtersState: { stars: '4' } });
	expect(next.shareLink).toBeUndefined();
});
