import type { HotelSearchParams } from './model/HotelSearch';

export type HotelResultsRoutes = {
	HotelsList: HotelSearchParams | undefined;
};
