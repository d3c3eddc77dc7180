import { queryOptions } from '@tanstack/react-query';
import { acceptReply } from '@/core/backend/ApiResponse';
import { Router } from '@/core/backend/Router';
import {
	type FlightConfirmation,
	type FlightConfirmationReply,
	readFlightConfirmation,
} from '../../model/trips/FlightConfirmation';

/** Whom the booking was made for, and under which record locator. */
type BookedFlight = { email: string; identifier: string };

/** The booking is as it was when its screen was opened, until that is opened again. */
export const flightConfirmationQuery = ({ email, identifier }: BookedFlight) =>
	queryOptions({
		queryKey: ['FLIGHT_CONFIRMATION', email, identifier],
		async queryFn({ signal }): Promise<FlightConfirmation> {
			const reply = await Router.requestJSON<FlightConfirmationReply>(
				'FLIGHT_CONFIRMATION',
				{ email, identifier },
				signal,
			);
			const confirmation = readFlightConfirmation(acceptReply(reply));
			if (!confirmation) throw new Error('The reply holds no booking');
			return confirmation;
		},
		meta: { reportAs: 'useFlightConfirmationAPI' },
		gcTime: 0,
		staleTime: Number.POSITIVE_INFINITY,
	});

/** Completes with what the backend says to it, if anything. */
export async function cancelFlight(flight: BookedFlight): Promise<string | undefined> {
	const reply = await Router.requestJSON('FLIGHT_CONFIRMATION_DELETE', flight);
	return acceptReply(reply, { mustConfirm: true }).message;
}

export async function resendConfirmation(
	{ tiny, jobId }: FlightConfirmation,
	{ to, captcha }: { to: string; captcha: string },
): Promise<void> {
	acceptReply(await Router.requestJSON('FLIGHT_CONFIRMATION_POST', { tiny, jobId, to, captcha }), {
		mustConfirm: true,
	});
}
