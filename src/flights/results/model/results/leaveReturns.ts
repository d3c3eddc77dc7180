import { applyFilters } from '../filters/applyFilters';
import { showDepartures } from '../filters/ResultsFilters';
import type { ResultsState } from './ResultsState';

/** Back to the departures. The returns stay in view until their panel has left. */
export function leaveReturns(state: ResultsState): ResultsState {
	const { filters } = showDepartures(state, state.departures);
	return {
		...state,
		filters,
		departing: undefined,
		departure: undefined,
		selectedFlight: undefined,
		error: undefined,
		shownDepartures: applyFilters(state.repriced ?? state.departures, filters),
	};
}
