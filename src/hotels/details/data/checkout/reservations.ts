import { useMutation, useQuery, useQueryClient } from '@tanstack/react-query';
import { AnalyticsHelper } from '@/core/analytics/AnalyticsHelper';
import { acceptReply } from '@/core/backend/ApiResponse';
import { Router } from '@/core/backend/Router';
import { retryWhileConnected } from '@/queries/retries';
import {
	type HotelBookConfirmationParams,
	type HotelReservation,
	readReservation,
} from '../../model/HotelReservation';

const RESERVATION = 'HOTEL_RESERVATION';

/** Links write the number as a text. */
const requestOf = ({ booking_id, email }: HotelBookConfirmationParams) => ({
	booking_id: booking_id === undefined ? undefined : String(booking_id),
	email,
});

/** The reservation; one that is known already isn't asked for. */
export function useReservations(params: HotelBookConfirmationParams) {
	const request = requestOf(params);
	return useQuery({
		queryKey: [RESERVATION, request],
		async queryFn({ signal }) {
			const reply = await Router.requestJSON<HotelReservation>(RESERVATION, request, signal);
			return readReservation(acceptReply(reply));
		},
		meta: { reportAs: 'RequestType.HOTEL_RESERVATION' },
		initialData: params.reservation,
		enabled: !params.reservation,
		retry: retryWhileConnected,
	});
}

/** Cancels with the token that the reservation brings for it. What it does to the cache outlives the screen. */
export function useCancelReservation(params: HotelBookConfirmationParams) {
	const queries = useQueryClient();
	const request = requestOf(params);
	return useMutation({
		mutationKey: ['HOTEL_RESERVATION_DELETE'],
		async mutationFn(ppn_bundle: string) {
			const reply = await Router.requestJSON('HOTEL_RESERVATION_DELETE', {
				...request,
				ppn_bundle,
			});
			acceptReply(reply, { mustConfirm: true });
		},
		onSuccess: () =>
			queries.setQueryData<HotelReservation>(
				[RESERVATION, request],
				(reservation) =>
					reservation && {
						...reservation,
						itinerary: { ...reservation.itinerary, status: 'Cancelled' },
						actions: null,
					},
			),
		onError: (error) => AnalyticsHelper.handleError('RequestType.HOTEL_RESERVATION_DELETE', error),
		// Also after a failure: the answer may have been lost on its way.
		onSettled: () => {
			queries.invalidateQueries({ queryKey: [RESERVATION] });
		},
	});
}
