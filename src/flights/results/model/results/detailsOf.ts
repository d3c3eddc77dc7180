/*
 * Gathers what the details of a trip need from the trip itself and from the state of the results.
 * Airports and cities are read from the trip's way out, while the searched codes, dates,
 * passengers and cabin come from the search.
 */
import { searchRequestOf } from '@/core/searches/FlightSearch';
import type { Trip } from '@/core/trip/Trip';
import type { FlightDetailsProps } from '../FlightDetailsProps';
import type { ResultsState } from './ResultsState';

/** US cents that two tickets save on this return; asks for nothing before the round trips are known. */
export const savingsOf = (trip: Trip, { roundTrips }: Pick<ResultsState, 'roundTrips'>) =>
	roundTrips && trip.calculateSeparateTicketsSavings(roundTrips);

export function detailsOf(trip: Trip, state: ResultsState): FlightDetailsProps {
	const { srcSuggestion, dstSuggestion, departureDate, returnDate, passengers, fareClass } =
		state.search;
	// A trip with no departure attached is its own way out. For a return, origin and destination
	// would otherwise be swapped.
	const wayOut = trip.getDepartTrip() ?? trip;
	// The trip's own airports can differ from the searched codes, so both are passed.
	return {
		trip,
		searchRequest: searchRequestOf(state.search),
		srcCode: wayOut.getSrcAirport(),
		dstCode: wayOut.getDstAirport(),
		searchSrcCode: srcSuggestion._slug,
		searchDstCode: dstSuggestion._slug,
		fromCity: wayOut.getSrcCityName(),
		toCity: wayOut.getDstCityName(),
		fromDate: departureDate,
		toDate: returnDate,
		passengers,
		fareClass,
		separateTicketsSavings: savingsOf(trip, state),
	};
}
