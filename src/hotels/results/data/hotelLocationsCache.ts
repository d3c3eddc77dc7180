import type { BBox } from '@/core/maps/MapHelpers';
import { type HotelSearch, stayRequestOf } from '@/core/searches/HotelSearch';
import { DataStorage } from '@/core/storage/DataStorage';
import { type HotelLocationItem, isWithin } from '../model/HotelMapObject';

/** Prices hold for a stay and its guests, wherever on the map the hotels lie. */
const keyOf = (search: HotelSearch) => JSON.stringify(stayRequestOf(search));

/** Hotels that the map has found in the last minutes, kept on the device. */
export const hotelLocationsCache = {
	add(search: HotelSearch, items: readonly HotelLocationItem[]) {
		const detailed = items.filter(({ detail }) => detail);
		if (detailed.length > 0) DataStorage.appendHotels(keyOf(search), detailed);
	},

	within: (search: HotelSearch, box: BBox): HotelLocationItem[] =>
		DataStorage.getHotels<HotelLocationItem>(keyOf(search)).filter(({ location }) =>
			isWithin(box, location),
		),
};
