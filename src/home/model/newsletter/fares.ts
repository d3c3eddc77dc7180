import { DateAddingDays } from '@/core/dates/dayPredicates';
import type { Trip } from '@/core/trip/Trip';
import type { WildcardSearchResponse } from '@/flights/results/model/anywhere/Destination';
import { type FlightDealsResponse, offeredDeals } from '../deals/FlightDeal';

/** The length of a suggested trip in days. */
const STAY = 4;

/** The dates of a trip, with its price if one was found. */
interface ArticleFare {
	/** "YYYY-MM-DD", as `returnDate`. */
	departureDate: string;
	returnDate: string;
	/** Whole US dollars. */
	bestPrice?: number;
}

export const fareOn = (departureDate: string, bestPrice?: number): ArticleFare => ({
	departureDate,
	returnDate: DateAddingDays(departureDate, STAY),
	bestPrice,
});

/** The first item with the lowest value. */
const lowest = <Item>(items: readonly Item[], measure: (item: Item) => number) =>
	items.reduce<Item | undefined>(
		(best, item) => (best && measure(best) <= measure(item) ? best : item),
		undefined,
	);

export function cheapestFare(trips: readonly Trip[]): ArticleFare | undefined {
	const trip = lowest(trips, (one) => one.getCostInDollars());
	// The local date at the airport, regardless of the phone's time zone.
	return trip && fareOn(trip.getDepartureDate().slice(0, 10), trip.getCostInDollars());
}

/** The destination selected for an article about anywhere. */
interface WildcardDestination {
	airport: string;
	city: string;
}

/** The destination of the best current deal from this place. */
export function bestDeal(
	reply: FlightDealsResponse,
	from: string,
	today: string,
): WildcardDestination | undefined {
	const deals = offeredDeals(reply, today).filter(({ src_code }) => src_code === from);
	const deal = lowest(deals, ({ discount }) => -(discount ?? 0));
	return deal && { airport: deal.dst_code, city: deal.destination.city };
}

/** The destination of the cheapest flight. */
export function cheapestDestination({
	trips = [],
	cities = {},
}: WildcardSearchResponse): WildcardDestination | undefined {
	const named = Object.values(trips).flatMap(({ city: airport, cost }) => {
		const city = cities[airport]?.name;
		return city ? [{ airport, city, cost }] : [];
	});
	const trip = lowest(named, ({ cost }) => cost);
	return trip && { airport: trip.airport, city: trip.city };
}
