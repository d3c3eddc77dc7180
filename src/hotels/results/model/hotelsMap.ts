import type { HotelResult } from '@/core/hotels/HotelResult';
import { type MapArea, MapHelpers } from '@/core/maps/MapHelpers';
import { getHotelPrice } from '@/core/prices/hotelPrices';
import { applyFilters } from './filters/applyFilters';
import { initialFilters } from './filters/HotelFiltersState';
import { detailsWithin, type HotelMapObject, isWithin } from './HotelMapObject';
import type { HotelsState } from './HotelsState';

/** More at once would cover the map. */
const MOST_NEW_PINS = 30;
const MOST_DOTS = 100;

/** What passes the filters, the cheapest first. A pin is a price: without one there is none. */
const pinsOf = (hotels: readonly HotelResult[], { filtersState = initialFilters }: HotelsState) =>
	applyFilters(hotels, { ...filtersState, sort: 'price' }).filter(
		(hotel) => getHotelPrice(hotel) !== undefined,
	);

/** The cheapest hotels in view get pins, beside those that have one already. */
export function addPins(state: HotelsState): Partial<HotelsState> {
	const { bBox, mapObjects, pinsShown } = state;
	if (!bBox) return {};
	const shown = new Set(pinsShown.map(({ id }) => id));
	const added = pinsOf(detailsWithin(bBox, mapObjects), state)
		.slice(0, MOST_NEW_PINS)
		.filter(({ id }) => !shown.has(id));
	return added.length > 0 ? { pinsShown: [...pinsShown, ...added] } : {};
}

export function pinsInView(state: HotelsState): HotelResult[] {
	const { bBox, pinsShown } = state;
	if (!bBox) return [];
	return pinsOf(
		pinsShown.filter(({ location }) => isWithin(bBox, location)),
		state,
	);
}

/** Where hotels lie, while their prices are on the way. */
export function dotsInView(state: HotelsState): HotelMapObject[] {
	const { bBox, isIncomplete, mapObjects } = state;
	if (!bBox || !isIncomplete || pinsInView(state).length > 0) return [];
	return mapObjects.filter(({ location }) => isWithin(bBox, location)).slice(0, MOST_DOTS);
}

/** To where the map was told to go; once none of them is in view, to the hotels of the search. */
export function goToHotels(state: HotelsState): Partial<HotelsState> {
	const { bBox, hotels, filtersState = initialFilters, mapRegion, mapMoves } = state;
	const wanted = applyFilters(hotels, filtersState);
	const isAway = bBox && !wanted.some(({ location }) => isWithin(bBox, location));
	return {
		mapMoves: mapMoves + 1,
		mapRegion: (isAway && MapHelpers.getRegionForObjects(wanted)) || mapRegion,
	};
}

/** The second tap on a pin takes the first one back. */
export const tapPin = (hotel: HotelResult) => (state: HotelsState) => ({
	selectedHotel: state.selectedHotel?.id === hotel.id ? undefined : hotel,
});

/** Degrees of longitude from which on all maps count as equally far away. */
const FAR = 40;

/** Points. */
export type MapSize = { width: number; height: number };

/** How close the map is, in whole steps. */
export function mapZoom(area: MapArea, size: MapSize) {
	if (area.longitudeDelta >= FAR) return 0;
	const [, south, , north] = MapHelpers.calculateBBox(area);
	return MapHelpers.zoomToFit([0, south, area.longitudeDelta, north], size);
}

interface Move {
	/** A finger did it: the hotels of the search no longer decide where the map goes. */
	isGesture: boolean;
	/** From another height other hotels matter: the map begins anew. */
	isZoomed: boolean;
}

/** The map has come to rest. */
export const settleMap =
	(area: MapArea, { isGesture, isZoomed }: Move) =>
	(state: HotelsState): Partial<HotelsState> => ({
		mapRegion: area,
		bBox: MapHelpers.calculateBBox(area),
		recalculateMapRegion: state.recalculateMapRegion && !isGesture,
		...(isZoomed && { mapObjects: [], pinsShown: [], selectedHotel: undefined }),
	});
