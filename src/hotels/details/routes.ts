import type { ReactElement } from 'react';
import type { HotelResult } from '@/core/hotels/HotelResult';
import type { MapArea } from '@/core/maps/MapHelpers';
import type { HotelStay } from '@/core/searches/HotelSearch';
import type { LiveParam } from '@/navigation/LiveParam';
import type { HotelsBookRouteParams } from './model/HotelBook';
import type { HotelChargeBreakdown } from './model/HotelChargeBreakdown';
import type { HotelBookConfirmationParams } from './model/HotelReservation';
import type { MapObject, MapStart } from './model/objectMap';
import type { RoomRate } from './model/RoomRate';

/** Links may leave open for whom. */
export type HotelDetailsStay = Pick<HotelStay, 'checkin' | 'checkout'> & Partial<HotelStay>;

export interface HotelDetailsParams extends HotelDetailsStay {
	hotelId: number;
	/** As the list showed it, until its details are there. Links bring only a name. */
	hotel?: HotelResult;
	hotelName?: string;
	/** What analytics call the list that it was opened from. */
	listItemId?: string;
	/** Its place there, from 0. */
	hotelPositionOnList?: number;
}

interface RoomDetailsParams {
	rate: RoomRate;
	/** Books the room; the screen has closed by then. */
	didSelectRoom: LiveParam<() => void>;
}

export type HotelDetailsRoutes = {
	HotelDetails: HotelDetailsParams;
	RoomDetails: RoomDetailsParams;
};

/** `hotelName` and the dates ("YYYY-MM-DD") are for the header. */
type HotelChargeSummaryParams = HotelChargeBreakdown & {
	hotelName: string;
	checkin: string;
	checkout: string;
};

export type HotelBookRoutes = {
	HotelsBook: HotelsBookRouteParams;
	HotelChargeSummary: HotelChargeSummaryParams;
	HotelBookConfirmation: HotelBookConfirmationParams;
};

export interface HotelMapParams extends MapStart {
	/** For the header. */
	hotelName?: string;
	dates?: string;
	/** Draws a marker, with a key of its own; pressed, it selects its object. */
	mapItemToPin: LiveParam<(object: MapObject, onPress: () => void) => ReactElement>;
	/** The buttons back to the objects, and to where the user is. Default true, as all switches below. */
	showsObjectsLocationButton?: boolean;
	showsUserLocationButton?: boolean;
	/** Shows objects that lie close together as one. */
	clusteringEnabled?: boolean;
	/** Another one is selected as soon as it is given. */
	selectedObject?: MapObject;
	/** Leaves out objects while one is selected. */
	filterObjects?: LiveParam<
		(objects: readonly MapObject[], region: MapArea, selected: MapObject) => readonly MapObject[]
	>;
	/** A card of the selected object. */
	mapInfoComponent?: LiveParam<(object: MapObject) => ReactElement>;
	showInfoViewOnTap?: boolean;
	/** Take the place of showing and hiding the card; it goes when `done` is called. */
	onShowInfoView?: LiveParam<(object: MapObject) => void>;
	onHideInfoView?: LiveParam<(done: () => void) => void>;
	/** Told the object's place among those on the map. */
	onMapItemPress?: LiveParam<(object: MapObject, place: number) => void>;
}

export type HotelModalRoutes = {
	Map: HotelMapParams;
	HotelBookConfirmation: HotelBookConfirmationParams;
};

interface PhotoGalleryParams {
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
