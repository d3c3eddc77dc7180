import { Passengers } from '@/core/passengers/Passengers';
import { type FlightSearch, hasTrackedCabin } from '@/core/searches/FlightSearch';
import type { FlightSearchAlert, FlightSearchAlertParams } from '@/core/user/FlightSearchAlert';
import type { UserCurrency } from '@/core/user/UserPreferences';
import { applyFilters } from './filters/applyFilters';
import { getActiveFilters } from './filters/getActiveFilters';
import { addDepartures } from './filters/ResultsFilters';
import { departureFilters, hideTheSame } from './results/changeFilters';
import { lowestPrice, type ResultsState } from './results/ResultsState';

/** New price alerts, forecasts and the recorded prices are for one traveller in economy. */
export const canBeTracked = (search: Pick<FlightSearch, 'passengers' | 'fareClass'>) =>
	Passengers.getTotalPassengersNumber(search.passengers) === 1 && hasTrackedCabin(search);

/**
 * Whether an existing alert takes over the shown filters: if the user has chosen them here, or if they
 * are its own, perhaps in a new order. Those of a link must not change it.
 */
export function takesFilters({ filters }: FlightSearchAlert, state: ResultsState) {
	const { departures, isSearching: areMoreComing } = state;
	const own = addDepartures(filters ?? undefined, departures, { areMoreComing });
	return state.hasChosenFilters || hideTheSame(own, departureFilters(state));
}

/**
 * The price alert for the search. It always tracks departures, even while returns are shown. Without
 * any departure that passes its filters, it has no price.
 */
export function alertParams(
	state: ResultsState,
	currency: UserCurrency,
	known?: FlightSearchAlert,
): FlightSearchAlertParams {
	const { search } = state;
	const { filters, trips } = trackedBy(known, state);
	const price = trips.length > 0 ? lowestPrice(trips) : undefined;
	return {
		src: search.srcSuggestion._slug,
		dst: search.dstSuggestion._slug,
		depart: search.departureDate,
		return: search.returnDate,
		price,
		currency: currency.currency_code,
		currencyPrice: price && Math.floor(price * currency.currency_rate),
		filters: filters && JSON.stringify(filters),
	};
}

/**
 * An existing alert keeps its own filters until the user chooses others here, since the list ends a
 * choice that would hide all trips.
 */
function trackedBy(known: FlightSearchAlert | undefined, state: ResultsState) {
	const filters = departureFilters(state);
	if (!known || state.hasChosenFilters) return { filters, trips: state.shownDepartures };
	const own = getActiveFilters({ ...known.filters, sort: filters?.sort });
	const { departures, repriced = departures } = state;
	const kept = addDepartures(own, departures, { areMoreComing: true });
	return { filters: own, trips: applyFilters(repriced, kept) };
}
