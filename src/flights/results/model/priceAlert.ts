import { Passengers } from '@/core/passengers/Passengers';
import { type FlightSearch, hasTrackedCabin } from '@/core/searches/FlightSearch';
import type { FlightSearchAlert, FlightSearchAlertParams } from '@/core/user/FlightSearchAlert';
import type { UserCurrency } from '@/core/user/UserPreferences';
import { addDepartures } from './filters/ResultsFilters';
import { departureFilters, hideTheSame } from './results/changeFilters';
import { lowestPrice, type ResultsState } from './results/ResultsState';

/** New price alerts, and the recorded prices, are for one traveller. */
export const canBeTracked = (search: Pick<FlightSearch, 'passengers' | 'fareClass'>) =>
	Passengers.getTotalPassengersNumber(search.passengers) === 1 && hasTrackedCabin(search);

/**
 * Whether an existing alert takes over the shown filters: if the user has chosen them here, or if they
 * are its own, perhaps in a new order. Those of a link must not change it.
 */
export function takesFilters({ filters }: FlightSearchAlert, state: ResultsState) {
	const own = addDepartures({ filters: filters ?? undefined }, state.departures).filters;
	return state.hasChosenFilters || hideTheSame(own, departureFilters(state));
}

/** The price alert for the search. It always tracks departures, even while returns are shown. */
export function alertParams(state: ResultsState, currency: UserCurrency): FlightSearchAlertParams {
	const { search, shownDepartures } = state;
	const filters = departureFilters(state);
	const price = lowestPrice(shownDepartures);
	return {
		src: search.srcSuggestion._slug,
		dst: search.dstSuggestion._slug,
		depart: search.departureDate,
		return: search.returnDate,
		price,
		currency: currency.currency_code,
		currencyPrice: Math.floor(price * currency.currency_rate),
		filters: filters && JSON.stringify(filters),
	};
}
