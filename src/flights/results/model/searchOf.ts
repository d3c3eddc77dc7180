import { DateFormatter } from '@/core/dates/DateFormatter';
import { FareClassDefaultForSearch } from '@/core/passengers/FareClass';
import { Passengers } from '@/core/passengers/Passengers';
import { type FlightSearch, isSameRoute } from '@/core/searches/FlightSearch';
import type { FlightSearchParams, WildcardFlightsParams } from '../routes';

/** Dates, passengers and cabin of a route; by default one adult in economy. */
export const journeyOf = (route: WildcardFlightsParams) => ({
	departureDate: DateFormatter.verifiedApiFormat(route.departureDate),
	returnDate: route.returnDate ? DateFormatter.verifiedApiFormat(route.returnDate) : undefined,
	passengers: route.passengers ?? new Passengers(),
	fareClass: route.fareClass ?? FareClassDefaultForSearch,
});

/** The search for the route's parameters. Missing ones are taken from the current search. */
export function searchOf(route: FlightSearchParams, shown?: FlightSearch): FlightSearch {
	const { srcSuggestion, dstSuggestion, passengers = shown?.passengers } = route;
	// The cabin was chosen for the current route only.
	const held = shown && isSameRoute(route, shown) ? shown.fareClass : undefined;
	const { fareClass = held } = route;
	return { srcSuggestion, dstSuggestion, ...journeyOf({ ...route, passengers, fareClass }) };
}
