import type { HotelSearch } from '@/core/searches/HotelSearch';

export type HotelResultsRoutes = {
	HotelsList: HotelsListParams | undefined;
};

/** Without any, the results are those of the last search. */
export type HotelsListParams = HotelSearch & {
	/** Switches between the list and the map. */
	showMap?: boolean;
};
