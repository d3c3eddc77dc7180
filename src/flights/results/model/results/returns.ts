import type { FlightSearchResponse } from '@/core/trip/FlightSearchResponse';
import { makeTrips } from '@/core/trip/makeTrips';
import type { Trip } from '@/core/trip/Trip';
import { applyFilters } from '../filters/applyFilters';
import { addReturns, showReturns } from '../filters/ResultsFilters';
import { departureFilters } from './changeFilters';
import { needsPrices, type ResultsState } from './ResultsState';

/** Shows the returns of this departure, starting with those already known. */
export function chooseDeparture(state: ResultsState, departure: Trip): ResultsState {
	const returns = returnCandidates(departure, state.reply);
	// Only a hidden-city ticket has no more returns than these.
	const kept = showReturns(state, state.departures, returns, !departure.isHiddenCity());
	const { shownDepartures } = state;
	return {
		...state,
		...kept,
		departure,
		// A link can open a departure that the filters hide.
		shownDepartures: shownDepartures.includes(departure)
			? shownDepartures
			: [departure, ...shownDepartures],
		returns,
		shownReturns: applyFilters(returns, kept.filters),
		roundTrips: undefined,
		selectedFlight: undefined,
		error: undefined,
		pricesError: undefined,
	};
}

/** Known returns that can be combined with this departure as two separate tickets. */
function returnCandidates(departure: Trip, reply?: FlightSearchResponse): Trip[] {
	if (!reply || !departure.hasOneWayPrice()) return [];
	const landing = Date.parse(departure.getArrivalDate());
	return makeTrips(reply.itineraries.inbound, reply, departure).filter(
		(trip) =>
			Date.parse(trip.getDepartureDate()) > landing &&
			trip.getRoute() === departure.getInboundRoute(),
	);
}

/** The reply has a single entry: the chosen departure with its returns. */
export function takeReturns(state: ResultsState, reply: FlightSearchResponse): ResultsState {
	const [roundTrips] = reply.itineraries.outbound;
	const arrived = makeTrips(roundTrips?.inbound, reply, state.departure);
	const returns = mergeReturns(state.returns, arrived);
	if (returns.length === 0) return state;
	const kept = addReturns(state, returns, state.isSearching);
	return {
		...state,
		...kept,
		roundTrips,
		returns,
		shownReturns: applyFilters(returns, kept.filters),
	};
}

/** US cents: a poll may raise the price of a return by at most this much. */
const TOLERANCE = 100;

/** Keeps one option per flight: a round trip can cost far more than separate tickets. */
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

/** US cents saved by two separate tickets; undefined until the round trips have loaded. */
export const savingsOf = (trip: Trip, { roundTrips }: Pick<ResultsState, 'roundTrips'>) =>
	roundTrips && trip.calculateSeparateTicketsSavings(roundTrips);

/** Goes back to the departures. The returns stay visible until their panel has closed. */
export function leaveReturns(state: ResultsState): ResultsState {
	const filters = departureFilters(state);
	const left = {
		...state,
		filters,
		departing: undefined,
		departure: undefined,
		selectedFlight: undefined,
		error: undefined,
	};
	// A choice may have ended since, and its prices with it.
	const repriced = needsPrices(left) ? state.repriced : undefined;
	return {
		...left,
		repriced,
		shownDepartures: applyFilters(repriced ?? state.departures, filters),
	};
}
