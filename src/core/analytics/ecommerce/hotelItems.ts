/*
 * Builds the analytics item for a hotel room. Hotels found by a search pass through
 * foundHotelItem, which turns the search and the nightly price into a stay; hotelItem then maps
 * any stay, searched or booked, to the item's fields.
 */
import { DateFormatter } from '@/core/dates/DateFormatter';
import type { HotelCity } from '@/core/links/hotelLinks';
import { getAnalyticsIds } from '@/core/links/hotelLinks';
import { roundToCents } from '@/core/prices/exact';
import type { PricedHotel } from '@/core/prices/hotelPrices';
import { getHotelPrice, getHotelType } from '@/core/prices/hotelPrices';
import type { AnalyticsItem } from './AnalyticsItem';

export interface ReportedHotel extends PricedHotel, HotelCity {
	id: string | number;
	name?: string | null;
	chain_name?: string | null;
}

/** The search that found the hotels; dates as "YYYY-MM-DD". */
export interface HotelSearchDescription {
	cityName?: string | null;
	checkin: string;
	checkout: string;
	rooms?: number;
	/** Set by the hotel's own screen, which knows the list it was opened from. */
	listItemId?: string | null;
}

/**
 * What hotelItem needs to know beyond the hotel, whether it comes from a search or from a booking.
 */
interface Stay {
	listId?: string | null;
	from: string;
	to: string;
	rooms: number;
	/** US dollars; undefined when absent or 0. */
	price?: number;
	rateType?: string;
	index?: number;
	/**
	 * May have either sign; the item reports its absolute value.
	 */
	discount?: number;
	coupon?: string | null;
}

export function hotelItem(hotel: ReportedHotel, stay: Stay): AnalyticsItem {
	// The same hotel gets different identifiers for different dates, and the list identifier from
	// here serves when the stay brings none. The item's city is cut at the first comma, so
	// "Austin, TX" becomes "Austin".
	const { itemId, listItemId } = getAnalyticsIds(hotel, stay.from, stay.to);
	return {
		item_list_id: stay.listId || listItemId,
		item_id: itemId,
		item_name: 'HOTEL_ROOM',
		item_brand: hotel.chain_name || undefined,
		item_variant: stay.rateType,
		item_category: 'hotels',
		item_category2: hotel.city?.split(',')[0] || undefined,
		number_of_nights: DateFormatter.daysBetween(stay.from, stay.to),
		item_category4: stay.from,
		item_category5: stay.to,
		price: stay.price ? roundToCents(stay.price) : undefined,
		quantity: stay.rooms,
		index: stay.index,
		coupon: stay.coupon || undefined,
		discount: stay.discount ? Math.abs(roundToCents(stay.discount)) : undefined,
	};
}

/** A hotel in a list or on its own screen, priced by the night. */
export function foundHotelItem(
	hotel: ReportedHotel,
	search: HotelSearchDescription,
	index?: number,
): AnalyticsItem {
	// The nightly price is multiplied by this: 120 a night for 3 nights gives 360. An unknown
	// price becomes 0, which hotelItem then leaves out.
	const nights = DateFormatter.daysBetween(search.checkin, search.checkout);
	// The searched city fills in for a hotel without one, before the identifiers are derived.
	return hotelItem(
		{ ...hotel, city: hotel.city || search.cityName },
		{
			listId: search.listItemId,
			from: search.checkin,
			to: search.checkout,
			rooms: search.rooms ?? 1,
			price: (getHotelPrice(hotel) ?? 0) * nights,
			rateType: getHotelType(hotel),
			index,
		},
	);
}
