/*
 * Builds the parameters of a price alert from the state of the results. Route and dates come from
 * the search, the price from the departures as currently listed, and the filters go along as JSON,
 * or not at all if there are none.
 */
import type { FlightSearchAlertParams } from '@/core/user/FlightSearchAlert';
import type { UserCurrency } from '@/core/user/UserPreferences';
import { departureFilters } from './changeFilters';
import type { ResultsState } from './ResultsState';
import { lowestPrice } from './ResultsState';

/** The search as a price alert: always of its departures, also while returns are on show. */
export function alertParams(state: ResultsState, currency: UserCurrency): FlightSearchAlertParams {
	const { search, shownDepartures } = state;
	// While returns are on show, the filters in the state are those of the returns, so they are
	// turned back first.
	const filters = departureFilters(state);
	const price = lowestPrice(shownDepartures);
	// The converted price is rounded down: 12,345 at a rate of 0.5 gives 6,172.
	return {
		src: search.from._slug,
		dst: search.to._slug,
		depart: search.departureDate,
		return: search.returnDate,
		price,
		currency: currency.currency_code,
		currencyPrice: Math.floor(price * currency.currency_rate),
		filters: filters && JSON.stringify(filters),
	};
}
