import type { Trip } from '@/core/trip/Trip';
import { applyFilters } from '../filters/applyFilters';
import { showReturns } from '../filters/ResultsFilters';
import type { ResultsState } from './ResultsState';
import { returnCandidates } from './returnCandidates';

/** Goes on to the returns of this departure, beginning with those that are known already. */
export function chooseDeparture(state: ResultsState, departure: Trip): ResultsState {
	const returns = returnCandidates(departure, state.reply);
	const kept = showReturns(state, state.departures, returns);
	return {
		...state,
		...kept,
		departure,
		returns,
		shownReturns: applyFilters(returns, kept.filters),
		roundTrips: undefined,
		selectedFlight: undefined,
		error: undefined,
	};
}
