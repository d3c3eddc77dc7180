import { listOf, numbersIn, numbersOf } from '@/core/backend/sentValues';
import { type HotelLocation, type HotelResult, isLocation } from '@/core/hotels/HotelResult';
import { sanitizePhotoURLs } from './gallery';
import { type RoomInventory, type RoomRate, roomDictToArray } from './RoomRate';

/** A hotel with all that its own screen and the checkout show of it. */
export interface HotelDetailsResponse extends Omit<HotelResult, 'location'> {
	location?: HotelLocation;
	/** By amenity code, for those that the app has no words for. */
	amenity_map: Readonly<Record<string, string>>;
	/** What can be booked for the stay, the cheapest first. */
	rooms: readonly RoomRate[];
}

/** As the backend sends it: any part may be missing. */
export type HotelDetailsReply = Partial<Omit<HotelDetailsResponse, 'rooms'>> & {
	inventory_data?: RoomInventory | null;
};

/** What is missing is empty: the screen shows the rest. */
export function readHotelDetails(
	{ inventory_data, location, ...reply }: HotelDetailsReply,
	hotelId: number,
): HotelDetailsResponse {
	return {
		...reply,
		id: reply.id ?? hotelId,
		name: reply.name ?? '',
		location: isLocation(location) ? location : undefined,
		photos: sanitizePhotoURLs(listOf(reply.photos)),
		amenity_codes: [...new Set(numbersOf(reply.amenity_codes))],
		amenity_map: reply.amenity_map ?? {},
		ratings: numbersIn(reply.ratings),
		rooms: roomDictToArray(inventory_data),
	};
}

/** What a list knows of the hotel, until its details are there. */
export const detailsOfListed = (hotel: HotelResult): HotelDetailsResponse => ({
	...hotel,
	amenity_map: {},
	rooms: [],
});

/** On one line. Many cities name their region themselves. */
export const fullAddress = (
	{ address, city, state, country }: Partial<HotelDetailsResponse> = {},
	{ withCountry = false } = {},
) =>
	[address, city, !city?.endsWith(`, ${state}`) && state, withCountry && country]
		.filter(Boolean)
		.join(', ');
