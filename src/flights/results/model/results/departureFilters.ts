import { showDepartures } from '../filters/ResultsFilters';
import type { ResultsState } from './ResultsState';

/** What to keep of the filters beyond this screen: those of the returns mean nothing to a new search. */
export const departureFilters = (state: ResultsState) =>
	state.departure ? showDepartures(state, state.departures).filters : state.filters;
