import { DateFormatter } from '@/core/dates/DateFormatter';
import { FareClassDefaultForSearch } from '@/core/passengers/FareClass';
import { Passengers } from '@/core/passengers/Passengers';
import { defaultFlightsRoundTripLength } from '@/core/searches/defaultSearchDates';
import { type FlightSearch, isSameRoute } from '@/core/searches/FlightSearch';
import { currentStart, laterEnd } from '@/core/searches/pastDates';
import type { FlightSearchParams, WildcardFlightsParams } from '../routes';

/**
 * Dates, passengers and cabin of a route; by default one adult in economy. A departure that has
 * passed moves to today.
 */
export const journeyOf = (route: WildcardFlightsParams) => ({
	...datesOf(route),
	passengers: route.passengers ?? new Passengers(),
	fareClass: route.fareClass ?? FareClassDefaultForSearch,
});

function datesOf(route: WildcardFlightsParams) {
	const day = DateFormatter.verifiedApiFormat(route.departureDate);
	const end = route.returnDate ? DateFormatter.verifiedApiFormat(route.returnDate) : undefined;
	const departureDate = currentStart(day);
	// Both flights may be on one day.
	const isMoved = end !== undefined && departureDate !== day;
	return {
		departureDate,
		returnDate: isMoved ? laterEnd(end, departureDate, defaultFlightsRoundTripLength) : end,
	};
}

/** The search for the route's parameters. Missing ones are taken from the current search. */
export function searchOf(route: FlightSearchParams, shown?: FlightSearch): FlightSearch {
	const { srcSuggestion, dstSuggestion, passengers = shown?.passengers } = route;
	// The cabin was chosen for the current route only.
	const held = shown && isSameRoute(route, shown) ? shown.fareClass : undefined;
	const { fareClass = held } = route;
	return { srcSuggestion, dstSuggestion, ...journeyOf({ ...route, passengers, fareClass }) };
}
