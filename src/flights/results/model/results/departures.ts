import type { FlightSearchResponse } from '@/core/trip/FlightSearchResponse';
import { makeTrips } from '@/core/trip/makeTrips';
import { applyFilters } from '../filters/applyFilters';
import { addDepartures } from '../filters/ResultsFilters';
import type { ResultsState } from './ResultsState';
import { makeRepricedTrips } from './SearchReply';

/** Every reply lists all departures found so far, but its flights may be damaged. */
export function takeDepartures(state: ResultsState, reply: FlightSearchResponse): ResultsState {
	const departures = makeTrips(reply.itineraries.outbound, reply);
	if (departures.length === 0) return state;
	const { filters } = addDepartures(state, departures, state.hasNewAirports);
	return {
		...state,
		reply,
		departures,
		filters,
		repriced: undefined,
		shownDepartures: applyFilters(departures, filters),
		hasNewAirports: false,
	};
}

/** Keeps the listed trips, if any, until the prices for the filters have loaded. */
export function takeUnpricedDepartures(
	state: ResultsState,
	reply: FlightSearchResponse,
): ResultsState {
	const taken = takeDepartures(state, reply);
	const { repriced, shownDepartures } = state;
	return shownDepartures.length > 0 ? { ...taken, repriced, shownDepartures } : taken;
}

/** Without a reply, the departures show their prices without filters. */
export function takePrices(state: ResultsState, prices?: FlightSearchResponse): ResultsState {
	const repriced = state.reply && prices && makeRepricedTrips(state.reply, prices);
	return {
		...state,
		repriced,
		shownDepartures: applyFilters(repriced ?? state.departures, state.filters),
	};
}
