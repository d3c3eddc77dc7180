/*
 * Checks which hotels get pins or dots on the map, where the map goes and how a region becomes a
 * zoom level. Most tests start from `empty`, a state without hotels whose region and visible area
 * match, and add hotels with `find`. Ids double as prices and names, so a list of ids shows which
 * hotels were picked.
 */
import type { HotelResult } from '@/core/hotels/HotelResult';
import { MapHelpers } from '@/core/maps/MapHelpers';
import { hotelSearchOf } from '@/core/searches/HotelSearchParams';
import { mapObjectOf } from './HotelMapObject';
import { type HotelsState, newHotels } from './HotelsState';
import { addPins, dotsInView, goToHotels, mapZoom, pinsInView, settleMap } from './hotelsMap';

/** A hotel whose id is its price. From 1000 on, hotels lie outside the visible area. */
const hotel = (id: number, ridevadir_low_rate: number | null = id): HotelResult => ({
	id,
	name: `${id}`,
	location: { lat: 0, lng: id < 1000 ? 0 : 5 },
	photos: [],
	amenity_codes: [],
	rates: { ridevadir_low_rate },
	ratings: {},
});

/**
 * Both ends are included, the dearest first, so the cheapest can't get their pins just by coming
 * first.
 */
const hotels = (from: number, to: number) =>
	Array.from({ length: to - from + 1 }, (_, index) => hotel(to - index));

const view = MapHelpers.getRegion({ latitude: 0, longitude: 0 }, 10);
/**
 * No filters at all, since the initial ones would hide these unrated hotels.
 */
const empty: HotelsState = {
	...newHotels(hotelSearchOf()),
	mapRegion: view,
	bBox: MapHelpers.calculateBBox(view),
	filtersState: {},
};

/**
 * `addPins` has to see the new objects, so they are in the state before its changes are merged.
 */
function find(state: HotelsState, found: HotelResult[]): HotelsState {
	const next = { ...state, mapObjects: [...state.mapObjects, ...found.map(mapObjectOf)] };
	return { ...next, ...addPins(next) };
}

const pins = (state: HotelsState) => pinsInView(state).map(({ id }) => id);
const numbers = (from: number, to: number) =>
	hotels(from, to)
		.map(({ id }) => id)
		.reverse();

test('the thirty cheapest hotels in view get pins, and keep them when cheaper ones are found', () => {
	// Hotel 1 has the lowest id but no price, and those from 1000 on are out of view; neither kind
	// gets a pin.
	const first = find(empty, [...hotels(101, 140), hotel(1, null), ...hotels(1000, 1010)]);
	expect(pins(first)).toEqual(numbers(101, 130));
	const second = find(first, hotels(51, 60));
	// The ten new pins come on top of the thirty, which makes forty.
	expect(pins(second)).toEqual([...numbers(51, 60), ...numbers(101, 130)]);
	expect(pins({ ...second, filtersState: { hotelName: '11' } })).toEqual(numbers(110, 119));
});

test.each([180, -180, 179.9])(
	'around longitude %s, both sides of the date line get pins',
	(longitude) => {
		const settle = settleMap({ ...view, longitude }, { isGesture: true, isZoomed: false });
		// The first two are 0.1 degrees apart across the date line; the third is far away and must
		// stay without a pin.
		const places = [179.95, -179.95, 0].map((lng, index) => ({
			...hotel(index + 1),
			location: { lat: 0, lng },
		}));
		expect(pins(find({ ...empty, ...settle(empty) }, places))).toEqual([1, 2]);
	},
);

test('dots are shown only until a price is in view', () => {
	// Without `details` these places have no price. Of the 120, at most 100 become dots.
	const places = hotels(1, 120).map(({ id, location }) => ({ id, location }));
	const waiting = { ...empty, mapObjects: places, isIncomplete: true };
	expect(dotsInView(waiting)).toHaveLength(100);
	expect(dotsInView({ ...waiting, isIncomplete: false })).toEqual([]);
	expect(dotsInView(find(waiting, [hotel(500)]))).toEqual([]);
	// The priced hotel is out of view, so the dots stay.
	expect(dotsInView(find(waiting, [hotel(1000)]))).toHaveLength(100);
});

test('the map returns to the results only if none of them is in view', () => {
	// One result in view is enough to keep the region, but the move is still counted.
	const near = goToHotels({ ...empty, hotels: [hotel(1), hotel(1000)] });
	expect(near).toEqual({ mapMoves: 1, mapRegion: view });
	expect(goToHotels({ ...empty, hotels: [hotel(1000)] }).mapRegion?.longitude).toBe(5);
	expect(goToHotels(empty).mapRegion).toBe(view);
});

// The level drops from 3 to 0 between 39 and 40 degrees.
test.each([
	['a city', 0, 0.1, 12],
	['the same across the date line', 179.98, 0.1, 12],
	['a country', 0, 39, 3],
	['a continent', 0, 40, 0],
])('zoom level for %s', (_, longitude, longitudeDelta, zoom) => {
	const area = { latitude: 0, longitude, latitudeDelta: 0.1, longitudeDelta };
	expect(mapZoom(area, { width: 400, height: 600 })).toBe(zoom);
});
