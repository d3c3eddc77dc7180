import type { HotelSearch } from '@/core/searches/HotelSearch';

export type HotelResultsRoutes = {
	HotelsList: HotelsListParams | undefined;
};

/** Without params, the screen shows the last search. */
export type HotelsListParams = HotelSearch & {
	/** Opens the map or the list; undefined keeps the current view. */
	showMap?: boolean;
};
