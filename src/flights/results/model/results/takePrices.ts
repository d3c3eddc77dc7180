import type { FlightSearchResponse } from '@/core/trip/FlightSearchResponse';
import { applyFilters } from '../filters/applyFilters';
import { makeRepricedTrips } from './makeTrips';
import type { ResultsState } from './ResultsState';

/** Without a reply the departures show at the prices of the search without filters. */
export function takePrices(state: ResultsState, prices?: FlightSearchResponse): ResultsState {
	const repriced = state.reply && prices && makeRepricedTrips(state.reply, prices);
	return {
		...state,
		repriced,
		shownDepartures: applyFilters(repriced ?? state.departures, state.filters),
	};
}
