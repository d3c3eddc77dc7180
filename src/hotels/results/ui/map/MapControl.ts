import type { RefObject } from 'react';
import { AnalyticsHelper } from '@/core/analytics/AnalyticsHelper';
import type { HotelResult } from '@/core/hotels/HotelResult';
import { type MapArea, MapHelpers } from '@/core/maps/MapHelpers';
import type { MapSurfaceHandle } from '@/platform/contracts/MapSurface';
import { HotelLocationSearch } from '../../data/HotelLocationSearch';
import type { HotelsStore } from '../../data/HotelsStore';
import { takeLocations } from '../../model/HotelsState';
import { addPins, type MapSize, mapZoom, settleMap, tapPin } from '../../model/hotelsMap';

/** Milliseconds without movement until the map counts as settled. */
const REST = 250;

/** Searches for hotels where the map is moved to, and moves the map to the results. */
export class MapControl {
	readonly map: RefObject<MapSurfaceHandle | null> = { current: null };
	readonly start: MapArea | undefined;
	#isReady = false;
	/**
	 * Undefined below another screen: browsers then give the map no size, and its region is wrong.
	 */
	#size: MapSize | undefined;
	/** The zoom level that the hotels on the map were loaded for. */
	#zoom = MapHelpers.DEFAULT_ZOOM;
	#resting: ReturnType<typeof setTimeout> | undefined;
	#locations = new HotelLocationSearch((locations) =>
		this.store.setState((state) => takeLocations(state, locations)),
	);

	constructor(readonly store: HotelsStore) {
		this.start = store.getState().mapRegion;
	}

	/** Returns a function that stops it. */
	open() {
		this.#findHotels();
		this.store.setState(addPins);
		const stop = this.store.subscribe((state, before) => {
			const isChanged = (...parts: (keyof typeof state)[]) =>
				parts.some((part) => state[part] !== before[part]);
			if (isChanged('mapRegion')) this.#findHotels();
			if (isChanged('mapObjects', 'bBox', 'filtersState')) this.store.setState(addPins);
			if (isChanged('mapMoves')) this.#goToHotels();
		});
		return () => {
			stop();
			clearTimeout(this.#resting);
			this.#locations.close();
		};
	}

	#findHotels() {
		const { search, mapRegion } = this.store.getState();
		if (mapRegion) return this.#locations.findInArea(search, mapRegion);
		clearTimeout(this.#resting);
		this.#locations.cancel();
	}

	#goToHotels() {
		AnalyticsHelper.addTapButtonEvent('zoom_on_hotels', 'Map');
		const { mapRegion } = this.store.getState();
		if (!mapRegion || !this.#isReady) return;
		clearTimeout(this.#resting);
		this.map.current?.animateToRegion(mapRegion);
	}

	setReady() {
		this.#isReady = true;
		const { mapRegion } = this.store.getState();
		// Hotels were found while the map was loading.
		if (mapRegion && mapRegion !== this.start) this.map.current?.animateToRegion(mapRegion);
	}

	setSize({ width, height }: MapSize) {
		this.#size = width > 0 && height > 0 ? { width, height } : undefined;
		const { mapRegion } = this.store.getState();
		if (!mapRegion || !this.#size) return;
		this.#zoom = mapZoom(mapRegion, this.#size);
		this.store.setState({ bBox: MapHelpers.boxInView(mapRegion) });
	}

	didMove(area: MapArea, isGesture: boolean) {
		clearTimeout(this.#resting);
		this.#resting = setTimeout(() => this.#settle(area, isGesture), REST);
	}

	#settle(area: MapArea, isGesture: boolean) {
		if (!this.#size) return;
		// The user hasn't chosen this region: the map is waiting for the hotels of a new search.
		if (!isGesture && !this.store.getState().mapRegion) return;
		const zoom = mapZoom(area, this.#size);
		const isZoomed = isGesture && this.#isReady && zoom !== this.#zoom;
		if (isZoomed) this.#zoom = zoom;
		this.store.setState(settleMap(area, { isGesture, isZoomed }));
	}

	tapPin(hotel: HotelResult) {
		AnalyticsHelper.addTapButtonEvent('map_pin', 'Hotels');
		this.store.setState(tapPin(hotel));
		if (!this.store.getState().selectedHotel) return;
		AnalyticsHelper.addTapButtonEvent('pin', 'Map');
		const { lat: latitude, lng: longitude } = hotel.location;
		this.map.current?.animateToCenter({ latitude, longitude });
	}

	readonly tapGround = () => this.store.setState({ selectedHotel: undefined });
}
