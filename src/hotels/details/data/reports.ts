/*
 * Turns the hotel screen's route parameters, loaded details and chosen rate into analytics events.
 * Both reports build their search data with the same helper, so a view and a later choice carry
 * the same stay and `listItemId`.
 */
import { AnalyticsHelper } from '@/core/analytics/AnalyticsHelper';
import type { HotelDetailsResponse } from '../model/HotelDetails';
import { displayRateOf, type RoomRate } from '../model/RoomRate';
import type { HotelDetailsParams } from '../routes';

const searchOf = (params: HotelDetailsParams, city?: string) => ({
	cityName: city,
	checkin: params.checkin,
	checkout: params.checkout,
	rooms: params.rooms,
	listItemId: params.listItemId,
});

/** Like `reportChoice`, reports only hotels that were opened from a list. */
export function reportView(params: HotelDetailsParams, details?: HotelDetailsResponse) {
	const { hotel, hotelPositionOnList } = params;
	if (!hotel) return;
	// An empty city from the list also falls back to the loaded one.
	const city = hotel.city || details?.city;
	AnalyticsHelper.addHotelViewItemEvent(
		{ ...hotel, city },
		searchOf(params, details?.city ?? hotel.city),
		hotelPositionOnList,
	);
}

/** Reports the hotel with the price of the chosen room. */
export function reportChoice(
	params: HotelDetailsParams,
	details: HotelDetailsResponse,
	rate: RoomRate,
) {
	if (!params.hotel) return;
	// For a rate of our own these are the partner's price, or 0 without one, and our price.
	const { ridevadir, tarvolin } = displayRateOf(rate);
	AnalyticsHelper.addHotelSelectItemEvent(
		{
			...params.hotel,
			rates: { ridevadir_low_rate: ridevadir, tarvolin_new_rate: tarvolin },
		},
		searchOf(params, details.city),
	);
}
