import { unionBy } from '@/core/collections';
import type { HotelResult, HotelSearchResponse } from '@/core/hotels/HotelResult';
import { type BBox, type MapArea, MapHelpers } from '@/core/maps/MapHelpers';
import type { HotelSearch } from '@/core/searches/HotelSearch';
import { applyFilters, showBestDealsOnly } from './filters/applyFilters';
import { modifiedFilters } from './filters/filterKeys';
import {
	type HotelFiltersState,
	type HotelSort,
	initialFilters,
} from './filters/HotelFiltersState';
import { findHotelPriceRange } from './filters/priceRange';
import {
	detailsWithin,
	type HotelLocations,
	type HotelMapObject,
	mapObjectOf,
	mergeMapObjects,
} from './HotelMapObject';

/** Everything that the list and the map of one hotel search know. */
export interface HotelsState {
	search: HotelSearch;
	/** The map instead of the list; on tablets beside it. */
	showMap: boolean;
	isLoading: boolean;
	/** It takes so long that the map, too, says that something is on its way. */
	isSlow: boolean;
	/** Why the search has brought nothing. */
	error?: Error;

	/** All that the search has found, in the backend's order. */
	hotels: readonly HotelResult[];
	/** What their amenity codes mean. */
	amenities: Readonly<Record<string, string>>;
	/** The web page of the city's hotels. */
	shareLink?: string;
	/** Undefined until there are results to filter: only the first may switch to the best deals. */
	filtersState?: HotelFiltersState;

	/** What the map has found, the results among it. */
	mapObjects: readonly HotelMapObject[];
	/** More is on its way for the map. */
	isIncomplete: boolean;
	/** Where the map came to rest, or where it is to go. */
	mapRegion?: MapArea;
	/** What the map shows; undefined until it is first seen. */
	bBox?: BBox;
	/** The next hotels that arrive decide where the map goes. */
	recalculateMapRegion: boolean;
	/** Counts how often the map was told to go to `mapRegion`. */
	mapMoves: number;
	/** Pins drawn since the zoom last changed: they stay while they are in view. */
	pinsShown: readonly HotelResult[];
	/** The hotel whose pin was tapped. */
	selectedHotel?: HotelResult;
}

export const newHotels = (search: HotelSearch, showMap = false): HotelsState => ({
	...withoutResults(search),
	showMap,
	mapMoves: 0,
});

/** Another search in place of this one. The choice of filters stays. */
export const replaceSearch = (state: HotelsState, search: HotelSearch): Partial<HotelsState> => ({
	...withoutResults(search),
	...(state.showMap && search.city._geoloc && { mapMoves: state.mapMoves + 1 }),
});

function withoutResults(search: HotelSearch) {
	const { lat, lng } = search.city._geoloc ?? {};
	const isPlaced = lat !== undefined && lng !== undefined;
	return {
		search,
		isLoading: true,
		isSlow: false,
		error: undefined,
		hotels: [],
		amenities: {},
		shareLink: undefined,
		mapObjects: [],
		isIncomplete: false,
		mapRegion: isPlaced
			? MapHelpers.getRegion({ latitude: lat, longitude: lng }, MapHelpers.DEFAULT_ZOOM)
			: undefined,
		recalculateMapRegion: true,
		pinsShown: [],
		selectedHotel: undefined,
	};
}

/** The reply to the search. One that failed has no hotels and changes nothing. */
export function takeHotels(
	state: HotelsState,
	{ success, hotels, amenities, city }: HotelSearchResponse,
): Partial<HotelsState> {
	if (success === false) return {};
	const { search } = state;
	const filtersState = filtersFor(hotels, state.filtersState);
	return {
		search: { ...search, city: { ...search.city, city: city?.city || search.city.city } },
		hotels,
		amenities,
		shareLink: city?.permalink,
		filtersState,
		mapObjects: mergeMapObjects(state.mapObjects, hotels.map(mapObjectOf)),
		selectedHotel: undefined,
		...placeMap(state, applyFilters(hotels, filtersState)),
	};
}

/** The first results switch to the best deals if there are enough; later ones only switch back. */
function filtersFor(hotels: readonly HotelResult[], chosen?: HotelFiltersState): HotelFiltersState {
	return {
		...(chosen ?? initialFilters),
		bestDealsOnly: showBestDealsOnly(hotels) && (!chosen || chosen.bestDealsOnly === true),
		priceRange: findHotelPriceRange(hotels),
	};
}

/** An answer for the map, about the whole city or the area in view. */
export function takeLocations(
	state: HotelsState,
	{ items, incomplete }: HotelLocations,
): Partial<HotelsState> {
	const priced = items.filter(({ details }) => details);
	return {
		// Another list even when nothing new came: the map then draws the pins of where it has moved.
		mapObjects: mergeMapObjects(state.mapObjects, items),
		isIncomplete: incomplete,
		...placeMap(state, priced.length > 0 ? priced : items),
	};
}

/** The first hotels of a search decide where the map goes, unless a finger has moved it already. */
function placeMap(
	{ recalculateMapRegion, showMap, mapMoves }: HotelsState,
	objects: readonly Pick<HotelMapObject, 'location'>[],
): Partial<HotelsState> {
	const mapRegion = recalculateMapRegion && MapHelpers.getRegionForObjects(objects);
	return mapRegion
		? { mapRegion, recalculateMapRegion: false, mapMoves: showMap ? mapMoves + 1 : mapMoves }
		: {};
}

/** The other view of the hotels. The map needs a place to begin with. */
export const toggleMap = ({ showMap, mapRegion }: HotelsState): Partial<HotelsState> => {
	if (showMap) return { showMap: false, selectedHotel: undefined };
	return mapRegion ? { showMap: true } : {};
};

export const hasModifiedFilters = ({ filtersState = initialFilters }: HotelsState) =>
	modifiedFilters(filtersState).length > 0;

export const changeFilters = (filtersState: HotelFiltersState): Partial<HotelsState> => ({
	filtersState,
	selectedHotel: undefined,
});

/** Shows every hotel, also those that nobody has rated; in the order given, or the usual one. */
export const resetFilters = (sort?: HotelSort) => changeFilters(sort ? { sort } : {});

/** The list: what the search has found, and what the map has found around it. */
export const displayedHotels = ({
	hotels,
	mapObjects,
	bBox,
	filtersState = initialFilters,
}: Pick<HotelsState, 'hotels' | 'mapObjects' | 'bBox' | 'filtersState'>) =>
	applyFilters(
		unionBy(hotels, bBox ? detailsWithin(bBox, mapObjects) : [], ({ id }) => id),
		filtersState,
	);
