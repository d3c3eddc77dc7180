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

/** The shared state of the list and the map of one hotel search. */
export interface HotelsState {
	search: HotelSearch;
	/** Shows the map instead of the list, or beside it on tablets. */
	showMap: boolean;
	isLoading: boolean;
	/** The search takes so long that the map shows a progress bar, too. */
	isSlow: boolean;
	/** Why the search failed. */
	error?: Error;

	/** All results of the search, in the backend's order. */
	hotels: readonly HotelResult[];
	/** Labels by amenity code. */
	amenities: Readonly<Record<string, string>>;
	/** URL of the web page with the city's hotels. */
	shareLink?: string;
	/** Undefined until the first results, which may switch to the best deals. */
	filtersState?: HotelFiltersState;

	/** All hotels that can appear on the map, including the results. */
	mapObjects: readonly HotelMapObject[];
	/** The backend is still collecting hotels for the map. */
	isIncomplete: boolean;
	/** The region that the map shows or should move to. */
	mapRegion?: MapArea;
	/** The visible area; undefined until the map is first shown. */
	bBox?: BBox;
	/** The next hotels that arrive will position the map. */
	recalculateMapRegion: boolean;
	/** Increases each time the map should move to `mapRegion`. */
	mapMoves: number;
	/** Hotels that got pins since the zoom last changed. They keep them while in view. */
	pinsShown: readonly HotelResult[];
	/** The hotel whose pin was tapped. */
	selectedHotel?: HotelResult;
}

export const newHotels = (search: HotelSearch, showMap = false): HotelsState => ({
	...withoutResults(search),
	showMap,
	mapMoves: 0,
});

/** Starts another search. The filters stay. */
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

/** Applies the reply to the search. */
export function takeHotels(
	state: HotelsState,
	{ hotels, amenities, city }: HotelSearchResponse,
): Partial<HotelsState> {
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

/**
 * The first results switch to the best deals if there are enough. Later ones can only switch back.
 */
function filtersFor(hotels: readonly HotelResult[], chosen?: HotelFiltersState): HotelFiltersState {
	return {
		...(chosen ?? initialFilters),
		bestDealsOnly: showBestDealsOnly(hotels) && (!chosen || chosen.bestDealsOnly === true),
		priceRange: findHotelPriceRange(hotels),
	};
}

/** Applies a reply for the map, about the whole city or the visible area. */
export function takeLocations(
	state: HotelsState,
	{ items, incomplete }: HotelLocations,
): Partial<HotelsState> {
	const priced = items.filter(({ details }) => details);
	return {
		// Always a new array: the map then adds pins for the area that it was moved to.
		mapObjects: mergeMapObjects(state.mapObjects, items),
		isIncomplete: incomplete,
		...placeMap(state, priced.length > 0 ? priced : items),
	};
}

/** The first hotels of a search position the map, unless the user has already moved it. */
function placeMap(
	{ recalculateMapRegion, showMap, mapMoves }: HotelsState,
	objects: readonly Pick<HotelMapObject, 'location'>[],
): Partial<HotelsState> {
	const mapRegion = recalculateMapRegion && MapHelpers.getRegionForObjects(objects);
	return mapRegion
		? { mapRegion, recalculateMapRegion: false, mapMoves: showMap ? mapMoves + 1 : mapMoves }
		: {};
}

/** Switches between list and map. The map can't open without a region. */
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

/** Shows all hotels, including unrated ones, in the given or the default order. */
export const resetFilters = (sort?: HotelSort) => changeFilters(sort ? { sort } : {});

/**
 * The results, and beside the map also the hotels that it has found in the visible area. A list alone
 * has only the searched city in its title, so it takes others only if the search has found nothing.
 */
export function displayedHotels({
	hotels,
	mapObjects,
	showMap,
	bBox,
	filtersState = initialFilters,
}: Pick<HotelsState, 'hotels' | 'mapObjects' | 'showMap' | 'bBox' | 'filtersState'>) {
	const followsMap = showMap || hotels.length === 0;
	const onMap = bBox && followsMap ? detailsWithin(bBox, mapObjects) : [];
	return applyFilters(
		unionBy(hotels, onMap, ({ id }) => id),
		filtersState,
	);
}
