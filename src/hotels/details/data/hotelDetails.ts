import { useQuery } from '@tanstack/react-query';
import { acceptReply } from '@/core/backend/ApiResponse';
import { Router } from '@/core/backend/Router';
import { IsDateFromPast } from '@/core/dates/dayPredicates';
import { retryUnlessSilent } from '@/queries/retries';
import { detailsOfListed, type HotelDetailsReply, readHotelDetails } from '../model/HotelDetails';
import type { HotelDetailsParams } from '../routes';

interface HotelDetailsRequest {
	hotel_id: number;
	/** "YYYY-MM-DD", like `checkout`. */
	checkin: string;
	checkout: string;
	num_rooms?: number;
	/** Other hotel requests send the guests under different names. */
	numAdults?: number;
	numChildren?: number;
}

export async function requestHotelDetails(request: HotelDetailsRequest, signal?: AbortSignal) {
	const reply = await Router.requestJSON<HotelDetailsReply>(
		'HOTEL_DETAILS',
		{ ...request, live: true },
		signal,
	);
	// An empty reply must not replace the hotel data from the list.
	if (!acceptReply(reply).name && !reply.inventory_data) throw new Error();
	return readHotelDetails(reply, request.hotel_id);
}

const requestOf = (params: HotelDetailsParams): HotelDetailsRequest => ({
	hotel_id: params.hotelId,
	checkin: params.checkin,
	checkout: params.checkout,
	num_rooms: params.rooms,
	numAdults: params.passengers?.adults,
	numChildren: params.passengers?.children,
});

/**
 * A hotel with its rooms. Until they are loaded, returns the hotel without rooms, taken from the
 * previous stay or from the list.
 */
export function useHotelDetails(params: HotelDetailsParams) {
	const request = requestOf(params);
	const { hotel } = params;
	return useQuery({
		queryKey: ['HOTEL_DETAILS', request],
		queryFn: ({ signal }) => requestHotelDetails(request, signal),
		meta: { reportAs: 'RequestType.HOTEL_DETAILS' },
		placeholderData: (before) =>
			before ? { ...before, rooms: [] } : hotel && detailsOfListed(hotel),
		// The screen moves a past stay to today. Until then, returning to the app must not load it.
		enabled: () => !IsDateFromPast(params.checkin),
		refetchOnMount: false,
		// Prices and free rooms may have changed while the phone was offline.
		refetchOnReconnect: true,
		retry: retryUnlessSilent,
	});
}
