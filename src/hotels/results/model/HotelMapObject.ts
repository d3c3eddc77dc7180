import { numberOf } from '@/core/backend/sentValues';
import {
	type HotelLocation,
	type HotelResult,
	locationOf,
	readHotel,
} from '@/core/hotels/HotelResult';
import { type BBox, MapHelpers } from '@/core/maps/MapHelpers';

/** A hotel on the map. Without `details`, only its location is known so far. */
export interface HotelMapObject {
	id: number;
	location: HotelLocation;
	details?: HotelResult;
}

/** A `HotelMapObject` as the backend sends it. */
export interface HotelLocationItem {
	hotel_id: number;
	location: HotelLocation;
	detail?: Partial<HotelResult> | null;
}

/** Undefined without an id or a location. */
export function locationItemOf(
	sent?: Partial<HotelLocationItem> | null,
): HotelLocationItem | undefined {
	const [hotel_id, location] = [numberOf(sent?.hotel_id), locationOf(sent?.location)];
	return hotel_id === undefined || !location ? undefined : { ...sent, hotel_id, location };
}

export const readLocationItem = ({
	hotel_id: id,
	location,
	detail,
}: HotelLocationItem): HotelMapObject => ({
	id,
	location,
	details: readHotel({ ...detail, id, location }),
});

/** A reply with the hotels of a city or an area. */
export interface HotelLocations {
	items: readonly HotelMapObject[];
	/** The backend is still collecting hotels, so the request should be repeated. */
	incomplete: boolean;
}

export const mapObjectOf = (hotel: HotelResult): HotelMapObject => ({
	id: hotel.id,
	location: hotel.location,
	details: hotel,
});

/**
 * Keeps the details that are already known: the price on a pin must not jump while the map is
 * moved.
 */
export function mergeMapObjects(
	held: readonly HotelMapObject[],
	incoming: readonly HotelMapObject[],
): HotelMapObject[] {
	const merged = new Map(held.map((object) => [object.id, object]));
	for (const object of incoming) {
		const known = merged.get(object.id);
		if (!known || (object.details && !known.details)) merged.set(object.id, object);
	}
	return [...merged.values()];
}

/** The hotels in an area whose details are known. */
export const detailsWithin = (box: BBox, objects: readonly HotelMapObject[]) =>
	objects.flatMap(({ location, details }) => (details && isWithin(box, location) ? details : []));

export const isWithin = (box: BBox, { lat, lng }: HotelLocation) =>
	MapHelpers.isPointWithinBBox(box, [lng, lat]);
