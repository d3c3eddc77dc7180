import { foundTrips, type ResultsState, shownTrips } from './ResultsState';

/** What the list on show has for the user. Trips that only the filters hide are no reason to wait. */
export function listContent(state: ResultsState): 'trips' | 'searching' | 'nothing' {
	if (shownTrips(state).length > 0) return 'trips';
	return state.activity && foundTrips(state).length === 0 ? 'searching' : 'nothing';
}
