import type { FlightFilterSet } from '@/core/trip/FlightFilterSet';
import { applyFilters } from '../filters/applyFilters';
import { resetFilters } from '../filters/ResultsFilters';
import type { ResultsState } from './ResultsState';

/** Prices that held with the old filters go with them. */
export function changeFilters(state: ResultsState, filters?: FlightFilterSet): ResultsState {
	const changed = { ...state, filters, repriced: undefined };
	return state.departure
		? { ...changed, shownReturns: applyFilters(state.returns, filters) }
		: { ...changed, shownDepartures: applyFilters(state.departures, filters) };
}

export function clearFilters(state: ResultsState): ResultsState {
	const { filters, departing } = resetFilters(state);
	return { ...changeFilters(state, filters), departing };
}
