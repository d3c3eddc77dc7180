import type { FlightSearchResponse } from '@/core/trip/FlightSearchResponse';
import { makeTrips } from '@/core/trip/makeTrips';
import { applyFilters } from '../filters/applyFilters';
import { addDepartures } from '../filters/ResultsFilters';
import { hideTheSame } from './changeFilters';
import type { ResultsState } from './ResultsState';
import { makeRepricedTrips } from './SearchReply';

/** Every reply lists all departures found so far, but its flights may be damaged. */
export function takeDepartures(state: ResultsState, reply: FlightSearchResponse): ResultsState {
	const departures = makeTrips(reply.itineraries.outbound, reply);
	if (departures.length === 0) return state;
	return {
		...fitFilters({ ...state, reply, departures, repriced: undefined }),
		hasNewAirports: false,
	};
}

/** Fits the filters to the departures. While more may come, a choice stays although it hides all. */
export function fitFilters(state: ResultsState): ResultsState {
	const { departures, repriced, hasNewAirports: isNewRoute, isSearching } = state;
	const adjusted = (areMoreComing: boolean) =>
		addDepartures(state.filters, departures, { isNewRoute, areMoreComing });
	const filters = adjusted(isSearching);
	return {
		...state,
		filters,
		shownDepartures: applyFilters(repriced ?? departures, filters),
		hasChosenFilters: state.hasChosenFilters && hideTheSame(filters, adjusted(true)),
	};
}

/** Keeps the listed trips, if any, until the prices for the filters have loaded. */
export const keepUntilPriced = (
	{ repriced, shownDepartures }: ResultsState,
	taken: ResultsState,
): ResultsState => (shownDepartures.length > 0 ? { ...taken, repriced, shownDepartures } : taken);

/** Without a reply, the departures show their prices without filters. */
export function takePrices(state: ResultsState, prices?: FlightSearchResponse): ResultsState {
	const repriced = state.reply && prices && makeRepricedTrips(state.reply, prices);
	return {
		...state,
		repriced,
		shownDepartures: applyFilters(repriced ?? state.departures, state.filters),
	};
}
