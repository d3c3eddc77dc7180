/*
 * Merges the returns of a reply into those already held, fits the filters to the result and lists
 * what passes them.
 */
import type { FlightSearchResponse } from '@/core/trip/FlightSearchResponse';
import { applyFilters } from '../filters/applyFilters';
import { addReturns } from '../filters/ResultsFilters';
import { makeTrips } from './makeTrips';
import { mergeReturns } from './mergeReturns';
import type { ResultsState } from './ResultsState';

/** The reply has one entry, the chosen departure, which lists its returns. */
export function takeReturns(state: ResultsState, reply: FlightSearchResponse): ResultsState {
	// Without an entry this is undefined, and no returns arrive.
	const [roundTrips] = reply.itineraries.outbound;
	const arrived = makeTrips(roundTrips?.inbound, reply, state.departure);
	// A held return at 20,000 gives way to the same flight at 20,100, but not at 20,101.
	const returns = mergeReturns(state.returns, arrived);
	// With no returns at all the state stays the same object, and its round trips stay unset.
	if (returns.length === 0) return state;
	const kept = addReturns(state, returns);
	return {
		...state,
		...kept,
		roundTrips,
		returns,
		shownReturns: applyFilters(returns, kept.filters),
	};
}
