import type { FlightSearchResponse } from '@/core/trip/FlightSearchResponse';
import { makeTrips } from '@/core/trip/makeTrips';
import type { Trip } from '@/core/trip/Trip';
import { applyFilters } from '../filters/applyFilters';
import { addReturns, showDepartures, showReturns } from '../filters/ResultsFilters';
import type { ResultsState } from './ResultsState';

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

/** The returns, known before anything is asked, that make a round trip with this departure as two tickets. */
function returnCandidates(departure: Trip, reply?: FlightSearchResponse): Trip[] {
	if (!reply || !departure.hasOneWayPrice()) return [];
	const landing = Date.parse(departure.getArrivalDate());
	return makeTrips(reply.itineraries.inbound, reply, departure).filter(
		(trip) =>
			Date.parse(trip.getDepartureDate()) > landing &&
			trip.getRoute() === departure.getInboundRoute(),
	);
}

/** The reply has one entry, the chosen departure, which lists its returns. */
export function takeReturns(state: ResultsState, reply: FlightSearchResponse): ResultsState {
	const [roundTrips] = reply.itineraries.outbound;
	const arrived = makeTrips(roundTrips?.inbound, reply, state.departure);
	const returns = mergeReturns(state.returns, arrived);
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

/** US cents: a return that comes back dearer by no more than this takes its new price. */
const TOLERANCE = 100;

/** One option for each flight. A round trip's price can be far above that of two tickets already found. */
function mergeReturns(held: readonly Trip[], arrived: readonly Trip[]): Trip[] {
	const byFlight = new Map(held.map((trip) => [trip.getFlightKey(), trip]));
	for (const trip of arrived) {
		const known = byFlight.get(trip.getFlightKey());
		if (!known || trip.getCost() - known.getCost() <= TOLERANCE) {
			byFlight.set(trip.getFlightKey(), trip);
		}
	}
	return [...byFlight.values()];
}

/** US cents that two tickets save on this return; asks for nothing before the round trips are known. */
export const savingsOf = (trip: Trip, { roundTrips }: Pick<ResultsState, 'roundTrips'>) =>
	roundTrips && trip.calculateSeparateTicketsSavings(roundTrips);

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
