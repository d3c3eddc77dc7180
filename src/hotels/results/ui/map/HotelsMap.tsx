import type { HotelResult } from '@/core/hotels/HotelResult';
import type { HotelsStore } from '../../data/HotelsStore';

export interface HotelsMapProps {
	store: HotelsStore;
	/** Opens the hotel of the card. Absent beside the list on tablets: no card then, and no buttons. */
	onOpenHotel?: (hotel: HotelResult) => void;
}

/** The hotels of a search on a map that finds more where it is moved. */
export function HotelsMap(_props: HotelsMapProps) {
	return null;
}
