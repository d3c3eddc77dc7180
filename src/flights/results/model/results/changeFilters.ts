import isEqual from 'fast-deep-equal';
import type { FlightFilterSet } from '@/core/trip/FlightFilterSet';
import { applyFilters } from '../filters/applyFilters';
import { resetFilters, showDepartures } from '../filters/ResultsFilters';
import type { ResultsState } from './ResultsState';

/** Whether two sets of filters differ at most in the sorting. */
export const hideTheSame = (one?: FlightFilterSet, other?: FlightFilterSet) =>
	isEqual({ ...one, sort: '' }, { ...other, sort: '' });

/** Drops the prices for the old filters, unless only the sorting has changed. */
export function changeFilters(state: ResultsState, filters?: FlightFilterSet): ResultsState {
	const isOrderOnly = hideTheSame(filters, state.filters);
	const repriced = isOrderOnly ? state.repriced : undefined;
	const changed = {
		...state,
		filters,
		repriced,
		pricesError: undefined,
		filterChanges: state.filterChanges + 1,
		hasChosenFilters: state.hasChosenFilters || !isOrderOnly,
	};
	return state.departure
		? { ...changed, shownReturns: applyFilters(state.returns, filters) }
		: { ...changed, shownDepartures: applyFilters(repriced ?? state.departures, filters) };
}

export function clearFilters(state: ResultsState): ResultsState {
	const { filters, departing } = resetFilters(state);
	return { ...changeFilters(state, filters), departing };
}

/** The filters to store or pass on. Those for returns don't apply to a new search. */
export const departureFilters = (state: ResultsState) =>
	state.departure
		? showDepartures(state, state.departures, state.reply?.incomplete).filters
		: state.filters;
