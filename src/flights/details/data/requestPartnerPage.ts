import { Router } from '@/core/backend/Router';
import type { FlightBookParams } from '../model/booking/FlightBookParams';

/** The page where a partner sells the trip. */
export async function requestPartnerPage(params: FlightBookParams, signal?: AbortSignal) {
	const address = await Router.requestRedirect(
		'FLIGHT_BOOK',
		{ ...params, redirect: true },
		signal,
	);
	// A refusal comes without a redirect, so that it seems to lead to the operation itself.
	if (!address || address === Router.getURL('FLIGHT_BOOK')) throw new Error('No partner page');
	return address;
}
