/*
 * Turns the parts of a flight link into a target in the search tab. A date in second place means a
 * search without a destination; otherwise a third part leads to results, and a shorter link only
 * fills in the search form. Both searches get their dates, passengers and fare class from
 * `search`.
 */
import { SuggestionsViewType } from '@/core/constants/SuggestionsViewType';
import { FareClass } from '@/core/passengers/FareClass';
import { defaultFlightsRoundTripLength } from '@/core/searches/defaultSearchDates';
import { inSearchTab, type LinkExtras, type LinkTarget } from './link';
import {
	fixedEnd,
	fixedStart,
	getFiltersFromURL,
	oneOf,
	passengers,
	place,
	placeCode,
} from './linkValues';

/**
 * Checks the shape only: '2030-13-45' passes, as does a date with text after it.
 */
const beginsWithDate = (text: string) => /^\d{4}-\d\d-\d\d/.test(text);

type FlightPath = { from: string; second?: string; third?: string; fourth?: string };

/** The path "flights/" continues with one or two places, and for a search with one or two dates. */
export function flightTarget(path: FlightPath, extras: LinkExtras): LinkTarget {
	const { from, second, third, fourth } = path;
	// Has to come first: 'JFK/2030-05-01/2030-05-08' also has a third part and would otherwise
	// become a flight to '2030-05-01'.
	if (second && beginsWithDate(second)) return anywhere(from, second, third, extras);
	if (second && third) return results(from, second, third, fourth, extras);
	return inSearchTab({
		screen: 'Search',
		params: {
			viewType: SuggestionsViewType.FLIGHTS,
			src: placeCode(from),
			dst: second && placeCode(second),
		},
	});
}

function anywhere(from: string, start: string, end: string | undefined, extras: LinkExtras) {
	return inSearchTab({
		screen: 'WildcardFlights',
		params: { srcSuggestion: place(from), ...search(start, end, extras) },
	});
}

function results(
	from: string,
	to: string,
	start: string,
	end: string | undefined,
	extras: LinkExtras,
) {
	// The dates may differ from those in the link, so they are compared before the link's trip is
	// kept. Without an end date both sides are undefined, which counts as equal.
	const wanted = search(start, end, extras);
	// Flights of another day may have the same numbers.
	const isSameDay = wanted.departureDate === start && wanted.returnDate === end;
	return inSearchTab({
		screen: 'Flights',
		params: {
			srcSuggestion: place(from),
			dstSuggestion: place(to),
			...wanted,
			filters: getFiltersFromURL(extras.query.get('filters')),
			pendingTrip: (isSameDay && new URLSearchParams(extras.fragment).get('trip')) || undefined,
		},
	});
}

function search(start: string, end: string | undefined, { query }: LinkExtras) {
	const departureDate = fixedStart(start);
	// A day trip returns on the departure date even if `fixedStart` has moved it, and skips
	// `fixedEnd`.
	const isDayTrip = end === start;
	return {
		departureDate,
		returnDate: isDayTrip
			? departureDate
			: end && fixedEnd(end, departureDate, defaultFlightsRoundTripLength),
		passengers: passengers(query),
		fareClass: oneOf(Object.values(FareClass), query.get('fare_class')),
		needsUpdate: true,
	};
}
