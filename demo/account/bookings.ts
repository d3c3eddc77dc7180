/*
 * Answers the request for a user's trips with the bookings made in the app, followed by those the
 * account started with.
 */
import type { Operations } from '../Operation';
import { earlierTripsOf } from './earlierTrips';

export const tripOperations: Operations = {
	'GET bookings.php': async ({ session, context }) => {
		if (!session) return { success: false, message: 'Unknown session' };
		const { account } = session;
		// The origin of this request goes into the listed entries, so they fit the host the app
		// called.
		const earlier = await earlierTripsOf(account, new URL(context.req.url).origin);
		return { success: true, bookings: [...account.bookings, ...earlier] };
	},
};
