import { listOf, numbersIn, numbersOf, textOf } from '@/core/backend/sentValues';
import {
	type HotelLocation,
	type HotelResult,
	hotelTextsOf,
	locationOf,
} from '@/core/hotels/HotelResult';
import { sanitizePhotoURLs } from './gallery';
import { type RoomInventory, type RoomRate, roomDictToArray } from './RoomRate';

/** A hotel with everything that its own screen and the checkout show. */
export interface HotelDetailsResponse extends Omit<HotelResult, 'location'> {
	location?: HotelLocation;
	/** Labels by amenity code, for amenities that the app has no text for. */
	amenity_map: Readonly<Record<string, string>>;
	/** Rooms that can be booked for the stay, cheapest first. */
	rooms: readonly RoomRate[];
}

/** The backend's reply: any part may be missing. */
export type HotelDetailsReply = Partial<Omit<HotelDetailsResponse, 'rooms'>> & {
	inventory_data?: RoomInventory | null;
};

/** Fills in empty values for missing parts, so that the screen can show the rest. */
export function readHotelDetails(
	{ inventory_data, location, ...reply }: HotelDetailsReply,
	hotelId: number,
): HotelDetailsResponse {
	return {
		...reply,
		...hotelTextsOf(reply),
		id: reply.id ?? hotelId,
		name: textOf(reply.name) ?? '',
		location: locationOf(location),
		photos: sanitizePhotoURLs(listOf(reply.photos)),
		amenity_codes: [...new Set(numbersOf(reply.amenity_codes))],
		amenity_map: reply.amenity_map ?? {},
		ratings: numbersIn(reply.ratings),
		rooms: roomDictToArray(inventory_data),
	};
}

/** Details made from a list's hotel, shown until the real ones are loaded. */
export const detailsOfListed = (hotel: HotelResult): HotelDetailsResponse => ({
	...hotel,
	amenity_map: {},
	rooms: [],
});

type HotelAddress = Partial<Record<'address' | 'city' | 'state' | 'country', string | null>>;

/** The address on one line. The state is left out if the city's name already ends with it. */
export const fullAddress = (
	{ address, city, state, country }: HotelAddress = {},
	{ withCountry = false } = {},
) =>
	[address, city, !city?.endsWith(`, ${state}`) && state, withCountry && country]
		.filter(Boolean)
		.join(', ');
