import type { ReactElement } from 'react';
import type { HotelLocation, HotelResult } from '@/core/hotels/HotelResult';
import type { LiveParam } from '@/navigation/LiveParam';
import type { HotelsBookRouteParams } from './model/HotelBook';
import type { HotelChargeBreakdown } from './model/HotelChargeBreakdown';
import type { HotelBookConfirmationParams } from './model/HotelReservation';
import type { RoomRate } from './model/RoomRate';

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

export interface RoomDetailsParams {
	rate: RoomRate;
	/** Books the room; the screen has closed by then. */
	didSelectRoom: LiveParam<() => void>;
}

export type HotelDetailsRoutes = {
	HotelDetails: HotelDetailsParams;
	RoomDetails: RoomDetailsParams;
};

/** `hotelName` and the dates ("YYYY-MM-DD") are for the header. */
export type HotelChargeSummaryParams = HotelChargeBreakdown & {
	hotelName: string;
	checkin: string;
	checkout: string;
};

export type HotelBookRoutes = {
	HotelsBook: HotelsBookRouteParams;
	HotelChargeSummary: HotelChargeSummaryParams;
	HotelBookConfirmation: HotelBookConfirmationParams;
};

export interface HotelMapParams {
	objects: readonly { location: HotelLocation }[];
	/** Shows one object from close by. */
	isSingleObjectMode?: boolean;
	/** For the header. */
	hotelName?: string;
	dates?: string;
	mapItemToPin: LiveParam<(object: { location: HotelLocation }) => ReactElement>;
}

export type HotelModalRoutes = {
	Map: HotelMapParams;
	HotelBookConfirmation: HotelBookConfirmationParams;
};

export interface PhotoGalleryParams {
	/** Addresses. */
	photos: readonly string[];
	/** Of the photo that it opens with. */
	initialIndex?: number;
	/** Views with the same id are on the same photo. */
	gallerySyncId?: string;
}

/** Transparent routes above everything. */
export type HotelOverlayRoutes = {
	PhotoGallery: PhotoGalleryParams;
};
