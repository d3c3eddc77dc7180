import { useQuery } from '@tanstack/react-query';
import { acceptReply } from '@/core/backend/ApiResponse';
import { Router } from '@/core/backend/Router';
import { retryUnlessSilent } from '@/queries/retries';
import { detailsOfListed, type HotelDetailsReply, readHotelDetails } from '../model/HotelDetails';
import type { HotelDetailsParams } from '../routes';

interface HotelDetailsRequest {
	hotel_id: number;
	/** "YYYY-MM-DD", as `checkout`. */
	checkin: string;
	checkout: string;
	num_rooms?: number;
	/** Unlike all other hotel requests, this one writes the guests so. */
	numAdults?: number;
	numChildren?: number;
}

export async function requestHotelDetails(request: HotelDetailsRequest, signal?: AbortSignal) {
	const reply = await Router.requestJSON<HotelDetailsReply>(
		'HOTEL_DETAILS',
		{ ...request, live: true },
		signal,
	);
	// An answer about nothing must not take the place of what the list knows.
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
 * What is known of a hotel and its rooms. Until the backend has answered, the hotel without its rooms stands in,
 * from before the last change of the stay or from the list.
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
		refetchOnMount: false,
		// Prices and free rooms may have changed while there was no connection.
		refetchOnReconnect: true,
		retry: retryUnlessSilent,
	});
}
