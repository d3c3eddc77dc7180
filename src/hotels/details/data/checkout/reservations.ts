import { useMutation, useQuery, useQueryClient } from '@tanstack/react-query';
import { AnalyticsHelper } from '@/core/analytics/AnalyticsHelper';
import { acceptReply } from '@/core/backend/ApiResponse';
import { Router } from '@/core/backend/Router';
import { retryUnlessSilent } from '@/queries/retries';
import {
	type HotelBookConfirmationParams,
	type HotelReservation,
	readReservation,
} from '../../model/HotelReservation';

const RESERVATION = 'HOTEL_RESERVATION';

/**
 * Links carry the number as a string, so all numbers become one: they are part of the query key.
 */
const requestOf = ({ booking_id, email }: HotelBookConfirmationParams) => ({
	booking_id: booking_id === undefined ? undefined : String(booking_id),
	email,
});

/** Loads the reservation unless the params already contain it. */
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
		retry: retryUnlessSilent,
	});
}

/**
 * Cancels with the token from the reservation. The cache is updated even if the screen has closed.
 */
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
		// Also after a failure: the backend may have cancelled and only the reply got lost.
		onSettled: () => {
			queries.invalidateQueries({ queryKey: [RESERVATION] });
		},
	});
}
