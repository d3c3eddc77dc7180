import { queryOptions } from '@tanstack/react-query';
import { acceptReply } from '@/core/backend/ApiResponse';
import { Router } from '@/core/backend/Router';
import { Config } from '@/core/config/Config';
import { type Booking, readBookings } from '../../model/trips/Booking';

/** What a signed-in user has booked. */
export const bookingsQuery = (isLoggedIn: boolean) =>
	queryOptions({
		// Whoever isn't signed in finds neither what somebody else had nor why it couldn't be read.
		queryKey: ['USER_BOOKINGS', isLoggedIn],
		async queryFn({ signal }): Promise<readonly Booking[]> {
			const reply = await Router.requestJSON<{ bookings: unknown }>(
				'USER_BOOKINGS',
				undefined,
				signal,
			);
			if (!reply.bookings) acceptReply(reply);
			const bookings = readBookings(reply.bookings);
			return Config.getBooleanValue('isNewCarsIntegrationEnabled')
				? bookings
				: bookings.filter(({ type }) => type !== 'car');
		},
		meta: { reportAs: 'RequestType.USER_BOOKINGS' },
		enabled: isLoggedIn,
		// Whoever goes to and fro between the tabs asks once.
		staleTime: 500,
	});
