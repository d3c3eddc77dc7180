import { queryOptions, useQuery } from '@tanstack/react-query';
import { Router } from '@/core/backend/Router';
import type { BookingFare, FareClass } from '@/core/passengers/FareClass';
import { readSeatMap, type SeatMapReply } from '../model/seatMap';

interface Booking {
	tiny: string;
	/** The airline's code. */
	partner: string;
	fareClass: FareClass;
}

const seatMapQuery = ({ tiny, partner, fareClass }: Booking) =>
	queryOptions({
		queryKey: ['FLIGHT_SEAT_MAP', tiny, fareClass],
		async queryFn() {
			const request = { tiny, fare_class: fareClass, partner };
			const reply = await Router.requestJSON<SeatMapReply>('FLIGHT_SEAT_MAP', request);
			return reply.success ? readSeatMap(reply) : null;
		},
		meta: { reportAs: 'RequestType.FLIGHT_SEAT_MAP' },
		staleTime: Number.POSITIVE_INFINITY,
	});

/** The seats of the chosen fare class. If it has none, also checks whether the upgrade has some. */
export function useSeatMaps(booking: Booking, upgrade?: BookingFare) {
	const chosen = useQuery(seatMapQuery(booking));
	const isUpgradeAsked = upgrade !== undefined && chosen.data === null;
	const other = useQuery({
		...seatMapQuery({ ...booking, fareClass: upgrade?.fare_class ?? booking.fareClass }),
		enabled: isUpgradeAsked,
	});
	return {
		flights: chosen.data ?? undefined,
		canUpgrade: upgrade !== undefined && !!other.data,
		/** True once all requests have ended, also if they failed. */
		isSettled: !chosen.isFetching && !(isUpgradeAsked && other.isFetching),
	};
}
