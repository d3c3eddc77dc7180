import type { ApiResponse } from '@/core/backend/ApiResponse';
import { Router } from '@/core/backend/Router';
import type { FlightBookDetails } from '@/flights/checkout/model/FlightBookDetails';

/** What the checkout in the app has to know of a booking session. */
export async function requestBookDetails(
	tiny: string,
	signal: AbortSignal,
): Promise<ApiResponse & FlightBookDetails> {
	const { misc, ...details } = await Router.requestJSON<FlightBookDetails>(
		'FLIGHT_BOOK_WITH_TARVOLIN_DETAILS',
		{ tiny },
		signal,
	);
	if (!misc) throw new Error(details.message);
	return { ...details, misc };
}
