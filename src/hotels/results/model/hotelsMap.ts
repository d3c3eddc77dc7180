import type { HotelResult } from '@/core/hotels/HotelResult';
import { type MapArea, MapHelpers } from '@/core/maps/MapHelpers';
import { getHotelPrice } from '@/core/prices/hotelPrices';
import { applyFilters } from './filters/applyFilters';
import { initialFilters } from './filters/HotelFiltersState';
import { detailsWithin, type HotelMapObject, isWithin } from './HotelMapObject';
import type { HotelsState } from './HotelsState';

/** More new pins at once would cover the map. */
const MOST_NEW_PINS = 30;
const MOST_DOTS = 100;

/**
 * The hotels that pass the filters, cheapest first. A pin shows a price, so hotels without one are
 * left out.
 */
const pinsOf = (hotels: readonly HotelResult[], { filtersState = initialFilters }: HotelsState) =>
	applyFilters(hotels, { ...filtersState, sort: 'price' }).filter(
		(hotel) => getHotelPrice(hotel) !== undefined,
	);

/** Adds pins for the cheapest hotels in view. Existing pins stay. */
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

/** Hotels to draw as dots while their prices are being loaded. */
export function dotsInView(state: HotelsState): HotelMapObject[] {
	const { bBox, isIncomplete, mapObjects } = state;
	if (!bBox || !isIncomplete || pinsInView(state).length > 0) return [];
	return mapObjects.filter(({ location }) => isWithin(bBox, location)).slice(0, MOST_DOTS);
}

/** Moves the map back to `mapRegion`, or to the results if none of them is in view. */
export function goToHotels(state: HotelsState): Partial<HotelsState> {
	const { bBox, hotels, filtersState = initialFilters, mapRegion, mapMoves } = state;
	const wanted = applyFilters(hotels, filtersState);
	const isAway = bBox && !wanted.some(({ location }) => isWithin(bBox, location));
	return {
		mapMoves: mapMoves + 1,
		mapRegion: (isAway && MapHelpers.getRegionForObjects(wanted)) || mapRegion,
	};
}

/** Selects the hotel of a pin. A second tap deselects it. */
export const tapPin = (hotel: HotelResult) => (state: HotelsState) => ({
	selectedHotel: state.selectedHotel?.id === hotel.id ? undefined : hotel,
});

/** Degrees of longitude from which the zoom level counts as 0. */
const FAR = 40;

/** In points. */
export type MapSize = { width: number; height: number };

/** The zoom level of an area, as a whole number. */
export function mapZoom(area: MapArea, size: MapSize) {
	if (area.longitudeDelta >= FAR) return 0;
	const [, south, , north] = MapHelpers.calculateBBox(area);
	return MapHelpers.zoomToFit([0, south, area.longitudeDelta, north], size);
}

interface Move {
	/** The user moved the map, so search results no longer position it. */
	isGesture: boolean;
	/** The zoom level changed, so the hotels on the map are loaded again. */
	isZoomed: boolean;
}

/** Updates the state when the map has stopped moving. */
export const settleMap =
	(area: MapArea, { isGesture, isZoomed }: Move) =>
	(state: HotelsState): Partial<HotelsState> => ({
		mapRegion: area,
		bBox: MapHelpers.boxInView(area),
		recalculateMapRegion: state.recalculateMapRegion && !isGesture,
		...(isZoomed && { mapObjects: [], pinsShown: [], selectedHotel: undefined }),
	});
