import { SuggestionsViewType } from '@/core/constants/SuggestionsViewType';
import { type PassengerCounts, Passengers } from '@/core/passengers/Passengers';
import type { RecentCarSearch, RecentFlightSearch, RecentHotelSearch } from './RecentSearch';

type FlightFacts = Pick<
	RecentFlightSearch,
	'fromAirportCode' | 'toAirportCode' | 'fromDate' | 'toDate'
>;

export const keyPrefix = (viewType: SuggestionsViewType) => `${viewType}__`;

/**
 * What a search is stored under: one that is started again takes the place of the earlier one.
 * Flights leave out who flies and in which cabin.
 */
export function cacheKey(search: FlightFacts | RecentHotelSearch | RecentCarSearch): string {
	if ('fromAirportCode' in search) {
		const { fromAirportCode, toAirportCode, fromDate, toDate } = search;
		return keyOf(SuggestionsViewType.FLIGHTS, fromAirportCode, toAirportCode, fromDate, toDate);
	}
	if ('destination_city' in search) {
		const { destination_city, checkin_date, checkout_date, rooms, passengers } = search;
		return keyOf(
			SuggestionsViewType.HOTELS,
			destination_city,
			checkin_date,
			checkout_date,
			rooms,
			textOf(passengers),
		);
	}
	return keyOf(SuggestionsViewType.CARS, uniqu(search));
}

/** All that there is to a car search. */
const uniqu = (search: RecentCarSearch) =>
	Object.entries(search)
		.sort(([name], [other]) => (name < other ? -1 : 1))
		.map(([, value]) => value ?? '')
		.join('-');

const keyOf = (viewType: SuggestionsViewType, ...facts: (string | number | null | undefined)[]) =>
	keyPrefix(viewType) + facts.join('');

const textOf = ({ adults, children, infantsLap, infantsSeat }: PassengerCounts) =>
	String(new Passengers(adults, children, infantsLap, infantsSeat));
