/*
 * Asks the backend for flights in two stages: the departures of a search, then the returns that
 * belong to one chosen departure. The second request identifies that departure by its hashes
 * instead of repeating the places. Both add the same traveller fields and pass the reply through
 * the same flag conversion. Nothing is caught here, so a failed request rejects for the caller.
 */
import { Router } from '@/core/backend/Router';
import { flagOf } from '@/core/backend/sentValues';
import { Config } from '@/core/config/Config';
import { Passengers } from '@/core/passengers/Passengers';
import type { FlightSearch } from '@/core/searches/FlightSearch';
import type { FlightFilterSet } from '@/core/trip/FlightFilterSet';
import type { FlightSearchResponse } from '@/core/trip/FlightSearchResponse';
import type { Trip } from '@/core/trip/Trip';
import type { SearchReply } from '../model/results/SearchReply';

/**
 * Both requests must name the same format, since their replies are read alike; departures send it
 * in the body, returns in the query.
 */
const FORMAT = 'v3';

/** With filters, the backend prices each departure with the cheapest return that passes them. */
export const requestDepartures = (
	search: FlightSearch,
	signal: AbortSignal,
	{ isPoll = false, filters }: { isPoll?: boolean; filters?: FlightFilterSet } = {},
): Promise<SearchReply> =>
	Router.requestJSON<FlightSearchResponse>(
		'FLIGHT_SEARCH',
		{
			from: search.srcSuggestion._slug,
			to: search.dstSuggestion._slug,
			depart: search.departureDate,
			return: search.returnDate ?? '',
			format: FORMAT,
			poll: isPoll,
			filters: filters && JSON.stringify(filters),
			...travellersOf(search),
		},
		signal,
	).then(readFlags);

/** Requests the returns for a chosen departure. */
export const requestReturns = (
	search: FlightSearch,
	departure: Trip,
	signal: AbortSignal,
	isPoll: boolean,
): Promise<SearchReply> =>
	Router.requestJSON<FlightSearchResponse>(
		'FLIGHT_SEARCH_LAZY',
		{
			trip: departure.getFlightHash(),
			tripMeta: departure.getMetaHash(),
			...travellersOf(search),
		},
		signal,
		{ query: { return: search.returnDate, format: FORMAT, poll: isPoll || undefined } },
	).then(readFlags);

/**
 * The spread comes first so that the converted flags replace the ones that were sent.
 */
const readFlags = (reply: SearchReply): SearchReply => ({
	...reply,
	incomplete: flagOf(reply.incomplete),
	show_loading: flagOf(reply.show_loading),
});

/**
 * While the cabin setting is off, the chosen cabin is left undefined.
 */
const travellersOf = ({ passengers, fareClass }: FlightSearch) => ({
	...Passengers.queryParams(passengers),
	fare_class: Config.getBooleanValue('isFareClassSelectionEnabled') ? fareClass : undefined,
});
