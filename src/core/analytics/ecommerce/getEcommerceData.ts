/*
 * Builds the analytics item for one flight from the trip and the search that found it. It first
 * works out which direction the trip flies, then derives the route, dates, identifiers and price
 * per passenger from that.
 */
import { Passengers } from '@/core/passengers/Passengers';
import type { FlightSearchRequest } from '@/core/trip/FlightSearchRequest';
import type { Trip } from '@/core/trip/Trip';
import type { AnalyticsItem } from './AnalyticsItem';

interface Options {
	/** Position in the list that showed it. */
	index?: number;
	/** Report a departure of a round-trip search as the one-way ticket that it also is. */
	isOneWay?: boolean;
}

/** A flight as an item; none when the search has no date. */
export function getEcommerceData(
	trip: Trip,
	{ src, dst, when, whenBack, counts }: FlightSearchRequest,
	{ index, isOneWay = false }: Options = {},
): AnalyticsItem | undefined {
	if (!when) return undefined;
	const isRoundTrip = trip.isRoundTrip();
	// Decides both whether the return date enters the item and which cost is asked of the trip.
	const isRoundTripOption = !isOneWay && trip.isDepartingOfRoundTrip();
	const firstLeg = isRoundTrip ? trip.getDepartTrip() : trip;
	// A first leg that doesn't leave on the outward date is taken for the return flight: a search
	// from A to B then gives B, A and the return date.
	const isOutward = firstLeg?.getDepartureDate().slice(0, 10) === when;
	const [from, to, date] = isOutward ? [src, dst, when] : [dst, src, whenBack ?? undefined];
	const dateBack = isRoundTrip || isRoundTripOption ? (whenBack ?? undefined) : undefined;
	const code = isRoundTrip ? trip.getFlightCode() : trip.getFlightCodeLimitedShort();
	const quantity = Passengers.getTotalPassengersNumber(Passengers.fromSearchRequest({ counts }));

	// The cost is in hundredths: 45999 for 2 passengers is 22999.5, rounded to 23000, so 230 each.
	// Without passengers the price is 0, which avoids dividing by zero.
	return {
		item_list_id: path('flights', src, dst, when, whenBack),
		item_id: `${path('flights', from, to, date, dateBack)}_${code}`,
		item_name: 'FLIGHT_TICKET',
		item_brand: trip
			.getAirlines()
			.map((airline) => trip.getAirlineName(airline))
			.sort()
			.join(' / '),
		item_category: 'flights',
		item_category2: from,
		item_category3: to,
		item_category4: date,
		item_category5: dateBack,
		price: quantity > 0 ? Math.round(trip.getAnalyticsCost(isRoundTripOption) / quantity) / 100 : 0,
		quantity,
		index,
	};
}

/**
 * Skips absent parts, so a one-way search leaves no trailing slash.
 */
const path = (...parts: (string | null | undefined)[]) => parts.filter(Boolean).join('/');
