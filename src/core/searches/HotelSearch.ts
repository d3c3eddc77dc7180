import { DateAddingDays, IsDateFromPast } from '@/core/dates/dayPredicates';
import type { HotelSearchRequest } from '@/core/hotels/HotelResult';
import {
	DEFAULT_NUMBER_OF_HOTELS_ADULTS,
	type PassengerCounts,
	Passengers,
} from '@/core/passengers/Passengers';
import type { HotelSuggestion } from '@/core/places/HotelSuggestion';
import { defaultHotelStayLength, defaultSearchDates } from './defaultSearchDates';
import { currentStart, laterEnd } from './pastDates';

export const DEFAULT_NUMBER_OF_ROOMS = 1;

/** A hotel search, the same record in form, route, results and the hotel's screen. */
export type HotelSearch = HotelStay & { city: HotelSuggestion };

/** Dates, rooms and guests of a hotel search. */
export type HotelStay = {
	/** "YYYY-MM-DD", as `checkout`. */
	checkin: string;
	checkout: string;
	rooms: number;
	/** In all rooms together. */
	passengers: PassengerCounts;
};

/** A search whose city may be missing. */
export type HotelSearchDraft = HotelStay & Partial<Pick<HotelSearch, 'city'>>;

/** For two guests in one room; tonight unless dates are given. */
export const hotelSearchIn = (
	city: HotelSuggestion,
	checkin?: string,
	checkout?: string,
): HotelSearch => ({
	city,
	...datesFrom(checkin, checkout),
	rooms: DEFAULT_NUMBER_OF_ROOMS,
	passengers: new Passengers(DEFAULT_NUMBER_OF_HOTELS_ADULTS),
});

/** Moves a check-in that has passed to today: a screen may stay open for days. */
export function renewPastStay<Stay extends Pick<HotelStay, 'checkin' | 'checkout'>>(
	stay: Stay,
): Stay {
	const checkin = currentStart(stay.checkin);
	return { ...stay, checkin, checkout: laterEnd(stay.checkout, checkin, defaultHotelStayLength) };
}

/** Tonight if the check-in is missing or past. The stay lasts at least one night. */
function datesFrom(checkin?: string, checkout?: string) {
	if (checkin === undefined || IsDateFromPast(checkin)) {
		const { fromDate, hotelsToDate } = defaultSearchDates(0);
		return { checkin: fromDate, checkout: hotelsToDate };
	}
	const hasNight = checkout !== undefined && checkout > checkin;
	return {
		checkin,
		checkout: hasNight ? checkout : DateAddingDays(checkin, defaultHotelStayLength),
	};
}

export const hotelRequestOf = ({ city, ...stay }: HotelSearch) => ({
	city_id: Number.parseInt(city.objectID, 10),
	...stayRequestOf(stay),
});

/** The stay in the form of hotel requests. */
export const stayRequestOf = ({ checkin, checkout, rooms, passengers }: HotelStay) =>
	({
		checkin,
		checkout,
		num_rooms: rooms,
		num_adults: passengers.adults,
		num_children: passengers.children,
	}) satisfies HotelSearchRequest;
