import type { BBox } from '@/core/maps/MapHelpers';
import { type HotelSearch, stayRequestOf } from '@/core/searches/HotelSearch';
import { DataStorage } from '@/core/storage/DataStorage';
import { type HotelLocationItem, isWithin } from '../model/HotelMapObject';

/** Prices depend on the stay and the guests, not on the area. */
const keyOf = (search: HotelSearch) => JSON.stringify(stayRequestOf(search));

/** Hotels that the map has found in the last minutes, stored on the device. */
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
