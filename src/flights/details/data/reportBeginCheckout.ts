import { AnalyticsHelper } from '@/core/analytics/AnalyticsHelper';
import type { FlightBookHandoff } from '../model/booking/FlightBookHandoff';

/** A partner's site takes the booking over. `price` is in the currency of the code. */
export function reportBeginCheckout(
	{ trip, tripReturn, searchRequest }: FlightBookHandoff,
	partnerName: string,
	price: number,
	currency_code: string,
) {
	AnalyticsHelper.addBeginFlightCheckoutEvent(
		{
			trip: tripReturn ?? trip,
			subtotal: price,
			total: price,
			currencyContext: { currency_code },
		},
		searchRequest,
		undefined,
		partnerName,
		true,
	);
}
