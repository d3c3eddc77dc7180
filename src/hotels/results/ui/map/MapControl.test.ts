/*
 * Drives a MapControl with a real store, a fake map and mocked requests. Fake timers stand in for
 * the pause after which a movement counts as settled. The tests check which movements replace the
 * pins, and that a map without a region neither searches nor accepts a region it wasn't given by
 * the user.
 */
import { Router } from '@/core/backend/Router';
import { type MapArea, MapHelpers } from '@/core/maps/MapHelpers';
import { hotelSearchOf } from '@/core/searches/HotelSearchParams';
import type { MapCoordinate } from '@/platform/contracts/MapSurface';
import { createHotelsStore } from '../../data/HotelsStore';
import type { HotelLocationItem } from '../../model/HotelMapObject';
import { replaceSearch, resetFilters } from '../../model/HotelsState';
import { pinsInView } from '../../model/hotelsMap';
import { MapControl } from './MapControl';

const place = { lat: 40, lng: -74 };
/**
 * Regions differ in zoom and, if given, longitude, so a test can pan without zooming.
 */
const region = (zoom: number, longitude = place.lng) =>
	MapHelpers.getRegion({ latitude: place.lat, longitude }, zoom);
const search = hotelSearchOf({ suggestionCoords: place });

const requests = jest.spyOn(Router, 'requestJSON');
const answer = (...items: HotelLocationItem[]) => {
	const reply: object = { items };
	requests.mockResolvedValue(reply);
};

/**
 * Goes through the same steps as the screen: open, size, ready. Zoom levels can't be worked out
 * before the size is set. Moves made while opening are discarded, so tests see their own.
 */
async function openMap() {
	const store = createHotelsStore(search, true);
	store.setState(resetFilters());
	const control = new MapControl(store);
	const moves: MapCoordinate[] = [];
	control.map.current = {
		animateToRegion: (area) => moves.push(area),
		animateToCenter: (center) => moves.push(center),
		fitToCoordinates() {},
		getBoundaries: () => Promise.reject(),
		pointForCoordinate: () => Promise.reject(),
	};
	const close = control.open();
	control.setSize({ width: 400, height: 400 });
	control.setReady();
	await jest.advanceTimersByTimeAsync(0);
	moves.length = 0;
	// Waits for the 250 ms that MapControl needs to settle; a shorter wait would leave the
	// movement pending.
	const move = async (area: MapArea, isGesture: boolean) => {
		control.didMove(area, isGesture);
		await jest.advanceTimersByTimeAsync(250);
	};
	const pins = () => pinsInView(store.getState());
	return { store, control, moves, close, move, pins };
}

beforeEach(() => {
	jest.useFakeTimers();
	localStorage.clear();
	requests.mockReset();
	const detail = { name: 'Inn', rates: { ridevadir_low_rate: 80 } };
	answer({ hotel_id: 7, location: place, detail });
});

test('hotels on the map are replaced only when the user zooms', async () => {
	const { store, control, moves, close, move, pins } = await openMap();
	const [inn] = pins();
	if (!inn) throw new Error('No pin');
	control.tapPin(inn);
	expect(moves).toEqual([{ latitude: 40, longitude: -74 }]);

	// None of these is a zoom by the user: a pan at zoom 12, a movement by the program to 9, then
	// a gesture at 12. The second doesn't update the remembered zoom, so the third still matches
	// it.
	await move(region(12, -74.01), true);
	await move(region(9), false);
	await move(region(12), true);
	expect([pins(), store.getState().selectedHotel]).toEqual([[inn], inn]);

	// With an empty reply and empty storage, nothing can bring the inn back after the zoom to 9.
	answer();
	localStorage.clear();
	await move(region(9), true);
	expect([pins(), store.getState().selectedHotel]).toEqual([[], undefined]);
	close();
});

test('between two searches the map waits for the hotels of the second', async () => {
	const { store, control, moves, close, move } = await openMap();
	// Leaves a movement pending on purpose. Losing the region in the next search must cancel it,
	// or it would settle and start a request.
	control.didMove(region(9), true);
	requests.mockClear();
	const elsewhere = hotelSearchOf({ initialCityID: 2 });
	store.setState((state) => replaceSearch(state, elsewhere));
	await move(region(12), false);
	expect(store.getState()).toMatchObject({ mapRegion: undefined, recalculateMapRegion: true });
	expect(requests).not.toHaveBeenCalled();

	store.setState((state) => replaceSearch(state, search));
	// Checked before any timer runs: the store calls its subscribers synchronously, so the map has
	// already been told to move.
	expect(moves).toEqual([region(12)]);
	await jest.advanceTimersByTimeAsync(0);
	expect(requests).toHaveBeenCalled();
	close();
});
