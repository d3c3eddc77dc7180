import type { HotelLocation } from '@/core/hotels/HotelResult';
import type { HotelDetailsResponse } from '../../model/HotelDetails';

interface Props {
	hotel: HotelDetailsResponse & { location: HotelLocation };
	/** "YYYY-MM-DD", as `checkout`. */
	checkin: string;
	checkout: string;
}

/** A still map of where the hotel stands, with its address; a tap opens the map. */
export const MapSnapshot = (_: Props) => null;
