import { queryOptions } from '@tanstack/react-query';
import { acceptReply } from '@/core/backend/ApiResponse';
import { Router } from '@/core/backend/Router';
import { Config } from '@/core/config/Config';
import { type Booking, readBookings } from '../../model/trips/Booking';

/** The bookings of a signed-in user. */
export const bookingsQuery = (isLoggedIn: boolean) =>
	queryOptions({
		// Separates the cache entries, so that data and errors aren't shown after signing out.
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
				: bookings.filter(({ type, url }) => type !== 'car' || url);
		},
		meta: { reportAs: 'RequestType.USER_BOOKINGS' },
		// Prevents a request at each switch between the tabs.
		staleTime: 500,
	});
