/*
 * Looks up a fare with two dependent queries. For an article about anywhere, the first picks a
 * destination from the flight deals, or else from a wildcard search, and the second searches the
 * fare to it; for a known destination the first is skipped. Steps that find nothing throw, which
 * puts their query into its error state, and the hook then falls back to a fare that has dates
 * only.
 */
import { skipToken, useQuery } from '@tanstack/react-query';
import { Router } from '@/core/backend/Router';
import { DateFormatter } from '@/core/dates/DateFormatter';
import { DateAddingDays } from '@/core/dates/dayPredicates';
import { recordFailure } from '@/core/errors';
import { FareClassDefaultForSearch } from '@/core/passengers/FareClass';
import { Passengers } from '@/core/passengers/Passengers';
import { makeTrips } from '@/core/trip/makeTrips';
import type { WildcardSearchResponse } from '@/flights/results/model/anywhere/Destination';
import { readFlights, type SearchReply } from '@/flights/results/model/results/SearchReply';
import { type FlightDealsResponse, readDeals } from '../model/deals/FlightDeal';
import { ANYWHERE } from '../model/newsletter/article';
import { bestDeal, cheapestDestination, cheapestFare, fareOn } from '../model/newsletter/fares';
import { perScreen } from './newsletters';

/** Days until the suggested trip when no better date is known. */
const AHEAD = 30;

/**
 * A function, so that the days count from the moment of the call and not from the loading of the
 * module.
 */
const someDay = () => DateAddingDays(undefined, AHEAD);

/**
 * The lowest fare to a destination on any day. For an article about anywhere it selects the
 * destination first. If no flight is found it still returns dates, so that hotels can be searched.
 */
export function useGetFlexibleDateFlight(from: string, to: string | undefined) {
	const isAnywhere = to === ANYWHERE;
	const picked = useQuery({
		...perScreen,
		queryKey: ['articleDestination', from],
		queryFn: isAnywhere ? ({ signal }) => pickDestination(from, signal) : skipToken,
		meta: { reportAs: 'useGetFlexibleDateFlight wildcard' },
	});
	// The key of the first query holds only the origin, so even a skipped query could return a
	// destination cached for an article about anywhere.
	const wildcardDst = isAnywhere ? picked.data : undefined;
	const airport = isAnywhere ? wildcardDst?.airport : to;
	const found = useQuery({
		...perScreen,
		queryKey: ['articleFare', from, airport],
		queryFn: airport ? ({ signal }) => findFare(from, airport, signal) : skipToken,
		meta: { reportAs: 'useGetFlexibleDateFlight' },
	});
	// A skipped query is pending but not fetching, so it doesn't count as loading here.
	const isLoading = picked.isLoading || found.isLoading;
	// The substitute dates wait until both queries have ended; otherwise hotels would be searched
	// for dates that a fare then replaces. Without `to` there is no fare at all.
	const fare = found.data ?? (to && !isLoading ? fareOn(someDay()) : undefined);
	return { wildcardDst, fare, isLoading };
}

async function findFare(from: string, to: string, signal: AbortSignal) {
	const route = { from, to, format: 'v3' };
	const reply = readFlights(await Router.requestJSON<SearchReply>('WIDGET_SEARCH', route, signal));
	// An unsuccessful reply and a reply without a usable fare both end in the error below.
	const fare = reply && cheapestFare(makeTrips(reply.itineraries.outbound, reply));
	if (!fare) throw new Error('No flight found');
	return fare;
}

async function pickDestination(from: string, signal: AbortSignal) {
	try {
		// The failure is reported under its own name, since the query itself may still succeed
		// through the wildcard search.
		return await recordFailure(
			'useGetFlexibleDateFlight flight deals',
			requestBestDeal(from, signal),
		);
	} catch (error) {
		// Cancelling also rejects the request, and must not start a second search whose result
		// nobody awaits.
		if (signal.aborted) throw error;
		return requestCheapestDestination(from, signal);
	}
}

async function requestBestDeal(from: string, signal: AbortSignal) {
	const reply = await Router.requestJSON<FlightDealsResponse>('FLIGHT_DEALS', { from }, signal);
	const destination = bestDeal(readDeals(reply), from, DateFormatter.dateNowApiFormat());
	if (!destination) throw new Error('No best deal found');
	return destination;
}

async function requestCheapestDestination(from: string, signal: AbortSignal) {
	const search = {
		from,
		depart: someDay(),
		format: 'v2',
		fare_class: FareClassDefaultForSearch,
		...Passengers.queryParams(new Passengers()),
	};
	const destination = cheapestDestination(
		await Router.requestJSON<WildcardSearchResponse>('FLIGHT_SEARCH_WILDCARD', search, signal),
	);
	// The error leaves the airport undefined, so the fare query is skipped and the hook returns
	// dates only.
	if (!destination) throw new Error('No wildcard flights found');
	return destination;
}
