import { DateFormatter } from '@/core/dates/DateFormatter';
import type { FareClass } from '@/core/passengers/FareClass';
import { type PassengerCounts, Passengers } from '@/core/passengers/Passengers';
import type { FlightSuggestion } from '@/core/places/FlightSuggestion';
import type { FlightSearchParams } from '../FlightSearchParams';

/** One search as the results run it, whichever form the route's parameters have. */
export interface FlightSearch {
	from: FlightSuggestion;
	to: FlightSuggestion;
	/** "YYYY-MM-DD", as `returnDate`. */
	departureDate: string;
	/** Absent: one way. */
	returnDate?: string;
	passengers: PassengerCounts;
	fareClass?: FareClass;
}

/** Travellers and cabin that the route doesn't name stay those of the search on show. */
export function searchOf(
	route: FlightSearchParams,
	shown?: Pick<FlightSearch, 'passengers' | 'fareClass'>,
): FlightSearch {
	const { returnDate, fareClass = shown?.fareClass } = route;
	return {
		from: route.srcSuggestion,
		to: route.dstSuggestion,
		departureDate: DateFormatter.verifiedApiFormat(route.departureDate),
		...(returnDate && { returnDate: DateFormatter.verifiedApiFormat(returnDate) }),
		passengers: route.passengers ?? shown?.passengers ?? new Passengers(),
		...(fareClass && { fareClass }),
	};
}

/** What the route then says, for whoever opens these results again. */
export const paramsOf = (search: FlightSearch) =>
	({
		srcSuggestion: search.from,
		dstSuggestion: search.to,
		departureDate: search.departureDate,
		returnDate: search.returnDate,
		passengers: search.passengers,
		fareClass: search.fareClass,
	}) satisfies FlightSearchParams;
