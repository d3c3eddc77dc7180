/*
 * Gathers the session token, the hotel and the rate's current terms into the one object that the
 * checkout works on. The three are requested at the same time, and if one fails, the whole call
 * rejects. Hotel details that the route already carries are used as they are.
 */
import { AnalyticsHelper } from '@/core/analytics/AnalyticsHelper';
import type { RoomOnSale } from '../../model/checkout/HotelCheckoutState';
import type { HotelsBookRouteParams } from '../../model/HotelBook';
import { fullAddress } from '../../model/HotelDetails';
import { requestBookDetails, requestBookingToken } from '../hotelBook';
import { requestHotelDetails } from '../hotelDetails';

/** Starts a booking session for a rate and loads everything that the checkout shows. */
export async function openCheckout(
	params: HotelsBookRouteParams,
	signal: AbortSignal,
): Promise<RoomOnSale> {
	// The token request takes no signal, so aborting doesn't stop it.
	const [tiny, details, book] = await Promise.all([
		requestBookingToken(params.link),
		params.details ?? findHotel(params, signal),
		requestBookDetails(params.ppn_bundle, signal),
	]);
	AnalyticsHelper.updateHotelsBookAttributes(tiny);
	const { checkin, checkout } = params;
	// Dates missing from the rate are filled in from the route.
	return {
		tiny,
		details,
		book: { ...book, check_in: book.check_in || checkin, check_out: book.check_out || checkout },
	};
}

async function findHotel(
	{ hotelId, checkin, checkout, numberOfRooms }: HotelsBookRouteParams & { hotelId: number },
	signal: AbortSignal,
) {
	const request = { hotel_id: hotelId, checkin, checkout, num_rooms: numberOfRooms };
	const details = await requestHotelDetails(request, signal);
	return { ...details, address: fullAddress(details, { withCountry: true }) };
}
