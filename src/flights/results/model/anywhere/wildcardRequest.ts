import { Passengers } from '@/core/passengers/Passengers';
import { getSuggestionAirportCodeOrSlug } from '@/core/places/FlightSuggestion';
import type { FlightSearch } from '@/core/searches/FlightSearch';
import type { FlightFilterSet } from '@/core/trip/FlightFilterSet';

export type WildcardRequest = ReturnType<typeof wildcardRequest>;

/** The request to the backend. The price filter isn't part of it, because the app applies it. */
export function wildcardRequest(
	search: Omit<FlightSearch, 'dstSuggestion'>,
	{ price: _price, ...filters }: FlightFilterSet = {},
) {
	return {
		from: getSuggestionAirportCodeOrSlug(search.srcSuggestion),
		depart: search.departureDate,
		return: search.returnDate ?? '',
		format: 'v2',
		fare_class: search.fareClass,
		...Passengers.queryParams(search.passengers),
		filters: Object.keys(filters).length > 0 ? JSON.stringify(filters) : undefined,
	};
}
