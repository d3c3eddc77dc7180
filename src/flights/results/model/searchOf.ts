import { DateFormatter } from '@/core/dates/DateFormatter';
import { FareClassDefaultForSearch } from '@/core/passengers/FareClass';
import { Passengers } from '@/core/passengers/Passengers';
import { type FlightSearch, isSameRoute } from '@/core/searches/FlightSearch';
import type { FlightSearchParams, WildcardFlightsParams } from '../routes';

/** When, for whom and in which cabin a route searches: one adult in economy unless it says so. */
export const journeyOf = (route: WildcardFlightsParams) => ({
	departureDate: DateFormatter.verifiedApiFormat(route.departureDate),
	returnDate: route.returnDate ? DateFormatter.verifiedApiFormat(route.returnDate) : undefined,
	passengers: route.passengers ?? new Passengers(),
	fareClass: route.fareClass ?? FareClassDefaultForSearch,
});

/** The search of the results' route. What it leaves open stays as in the search on show. */
export function searchOf(route: FlightSearchParams, shown?: FlightSearch): FlightSearch {
	const { srcSuggestion, dstSuggestion, passengers = shown?.passengers } = route;
	// Whoever goes elsewhere has not chosen this cabin for it.
	const held = shown && isSameRoute(route, shown) ? shown.fareClass : undefined;
	const { fareClass = held } = route;
	return { srcSuggestion, dstSuggestion, ...journeyOf({ ...route, passengers, fareClass }) };
}
