import type { HotelResult } from '@/core/hotels/HotelResult';

export interface HotelDetailsParams {
	hotelId: number;
	/** "YYYY-MM-DD", as `checkout`. */
	checkin: string;
	checkout: string;
	adults?: number;
	children?: number;
	rooms?: number;
	/** As the list showed it, until its details are there. Links bring only a name. */
	hotel?: HotelResult;
	hotelName?: string;
	/** What analytics call the list that it was opened from. */
	listItemId?: string;
	/** Its place there, from 0. */
	hotelPositionOnList?: number;
}

export type HotelDetailsRoutes = {
	HotelDetails: HotelDetailsParams;
	RoomDetails: undefined;
};

export type HotelBookRoutes = {
	HotelsBook: undefined;
};

export type HotelModalRoutes = {
	Map: undefined;
	HotelBookConfirmation: { booking_id?: string; email?: string } | undefined;
};

/** Transparent routes above everything. */
export type HotelOverlayRoutes = {
	PhotoGallery: undefined;
};
