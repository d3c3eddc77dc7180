/*
 * Loads one flight booking, cancels it, or has its confirmation sent again. Every reply passes
 * through `acceptReply` before a result is returned, so callers learn of a refusal from a rejected
 * promise. `resendConfirmation` needs a confirmation that the query has already loaded.
 */
import { queryOptions } from '@tanstack/react-query';
import { acceptReply } from '@/core/backend/ApiResponse';
import { Router } from '@/core/backend/Router';
import {
	type FlightConfirmation,
	type FlightConfirmationReply,
	readFlightConfirmation,
} from '../../model/trips/FlightConfirmation';

/** The e-mail address and the record locator of a booking. */
type BookedFlight = { email: string; identifier: string };

/** Loads a booking once each time its screen is opened. */
export const flightConfirmationQuery = ({ email, identifier }: BookedFlight) =>
	queryOptions({
		queryKey: ['FLIGHT_CONFIRMATION', email, identifier],
		async queryFn({ signal }): Promise<FlightConfirmation> {
			const reply = await Router.requestJSON<FlightConfirmationReply>(
				'FLIGHT_CONFIRMATION',
				{ email, identifier },
				signal,
			);
			// `acceptReply` comes first, so that a refusal is reported with the backend's reason
			// and not as the general error below.
			const confirmation = readFlightConfirmation(acceptReply(reply));
			if (!confirmation) throw new Error('The reply holds no booking');
			return confirmation;
		},
		meta: { reportAs: 'useFlightConfirmationAPI' },
		gcTime: 0,
		staleTime: Number.POSITIVE_INFINITY,
	});

/** Returns the backend's message, if there is one. */
export async function cancelFlight(flight: BookedFlight): Promise<string | undefined> {
	const reply = await Router.requestJSON('FLIGHT_CONFIRMATION_DELETE', flight);
	// Without a message this resolves to undefined, which isn't a failure.
	return acceptReply(reply, { mustConfirm: true }).message;
}

/**
 * `tiny` and `jobId` identify the loaded booking; the caller supplies the rest.
 */
export async function resendConfirmation(
	{ tiny, jobId }: FlightConfirmation,
	{ to, captcha }: { to: string; captcha: string },
): Promise<void> {
	acceptReply(await Router.requestJSON('FLIGHT_CONFIRMATION_POST', { tiny, jobId, to, captcha }), {
		mustConfirm: true,
	});
}
