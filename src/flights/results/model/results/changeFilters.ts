import isEqual from 'fast-deep-equal';
import type { FlightFilterSet } from '@/core/trip/FlightFilterSet';
import { applyFilters } from '../filters/applyFilters';
import { resetFilters, showDepartures } from '../filters/ResultsFilters';
import type { ResultsState } from './ResultsState';

/** Prices that held with the old filters go with them; another order changes none. */
export function changeFilters(state: ResultsState, filters?: FlightFilterSet): ResultsState {
	const hidesTheSame = isEqual({ ...filters, sort: '' }, { ...state.filters, sort: '' });
	const repriced = hidesTheSame ? state.repriced : undefined;
	const changed = { ...state, filters, repriced, filterChanges: state.filterChanges + 1 };
	return state.departure
		? { ...changed, shownReturns: applyFilters(state.returns, filters) }
		: { ...changed, shownDepartures: applyFilters(repriced ?? state.departures, filters) };
}

export function clearFilters(state: ResultsState): ResultsState {
	const { filters, departing } = resetFilters(state);
	return { ...changeFilters(state, filters), departing };
}

/** What to keep of the filters beyond this screen: those of the returns mean nothing to a new search. */
export const departureFilters = (state: ResultsState) =>
	state.departure ? showDepartures(state, state.departures).filters : state.filters;
