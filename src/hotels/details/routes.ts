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

/** Rooms and guests are missing when a link didn't name them. */
export type HotelDetailsStay = Pick<HotelStay, 'checkin' | 'checkout'> & Partial<HotelStay>;

export interface HotelDetailsParams extends HotelDetailsStay {
	hotelId: number;
	/** The hotel as the list showed it, until the details are loaded. Links only bring a name. */
	hotel?: HotelResult;
	hotelName?: string;
	/** Analytics id of the list that the hotel was opened from. */
	listItemId?: string;
	/** The hotel's index in that list. */
	hotelPositionOnList?: number;
}

interface RoomDetailsParams {
	rate: RoomRate;
	/** "YYYY-MM-DD" */
	checkin: string;
	/** Books the room. Called after the screen has closed. */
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
	/** Shown in the header, like `dates`. */
	hotelName?: string;
	dates?: string;
	/** Renders the marker of an object, with a unique key. `onPress` selects the object. */
	mapItemToPin: LiveParam<(object: MapObject, onPress: () => void) => ReactElement>;
	/**
	 * Shows the buttons that move the map to the objects and to the user. This and the switches below
	 * default to true.
	 */
	showsObjectsLocationButton?: boolean;
	showsUserLocationButton?: boolean;
	/** Groups objects that lie close together. */
	clusteringEnabled?: boolean;
	/** Selects an object from outside, each time the value changes. */
	selectedObject?: MapObject;
	/** Returns the objects to draw while one is selected. */
	filterObjects?: LiveParam<
		(objects: readonly MapObject[], region: MapArea, selected: MapObject) => readonly MapObject[]
	>;
	/** Renders the card of the selected object. */
	mapInfoComponent?: LiveParam<(object: MapObject) => ReactElement>;
	showInfoViewOnTap?: boolean;
	/** Replace showing and hiding the card. `done` removes the card. */
	onShowInfoView?: LiveParam<(object: MapObject) => void>;
	onHideInfoView?: LiveParam<(done: () => void) => void>;
	/** Receives the object and its index among the drawn ones. */
	onMapItemPress?: LiveParam<(object: MapObject, place: number) => void>;
}

export type HotelModalRoutes = {
	Map: HotelMapParams;
	HotelBookConfirmation: HotelBookConfirmationParams;
};

interface PhotoGalleryParams {
	/** URLs. */
	photos: readonly string[];
	/** Index of the photo shown first. */
	initialIndex?: number;
	/** Galleries with the same id show the same photo. */
	gallerySyncId?: string;
}

/** Transparent screens above all others. */
export type HotelOverlayRoutes = {
	PhotoGallery: PhotoGalleryParams;
};
