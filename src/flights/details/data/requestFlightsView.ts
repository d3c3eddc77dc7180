import { Router } from '@/core/backend/Router';
import type { FlightsViewResponse } from '../model/whereToBook/FlightsViewResponse';

/** Who sells the trip of a booking session. Partners are slow: this takes up to four minutes. */
export async function requestFlightsView(
	tiny: string,
	signal: AbortSignal,
): Promise<FlightsViewResponse> {
	const { bestPriceList, partnerMap, link } = await Router.requestJSON<FlightsViewResponse>(
		'FLIGHT_BOOK_FLIGHTS_VIEW',
		{ tiny },
		signal,
	);
	if (!bestPriceList || !link || (bestPriceList.length > 0 && !partnerMap)) {
		throw new Error('No list of offers');
	}
	return { bestPriceList, partnerMap: partnerMap ?? {}, link };
}
