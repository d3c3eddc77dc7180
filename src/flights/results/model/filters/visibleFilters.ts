/*
 * Decides which filters to show, in two steps. offeredFilters looks only at the trips and the
 * direction; visibleFilters then narrows its result by the chosen stops. The first result can
 * therefore be reused while the user changes filters, as long as the trips and the direction stay
 * the same.
 */
import type { Direction } from '@/core/trip/Direction';
import type { FlightFilterSet } from '@/core/trip/FlightFilterSet';
import type { Trip } from '@/core/trip/Trip';
import { availableTypes } from './availableTypes';
import { flightDurationsOf, isSpan, layoverDurationsOf } from './durationSpans';
import { type FilterKey, filterKeys } from './filterKeys';
import { isNonStopOnly } from './isNonStopOnly';
import { getAirlineCodes, getCityCodes, getInfoAirportsCodes } from './optionCodes';

/** The filters that leave a choice over these trips, whatever is chosen. */
export function offeredFilters(trips: readonly Trip[], direction: Direction): FilterKey[] {
	const isDeparting = direction === 'departing';
	const [leaving, arriving] = isDeparting ? (['from', 'to'] as const) : (['to', 'from'] as const);
	// The Record type demands an entry for each filter key, so a new key needs a decision here.
	// Option lists need two different values: trips with `none`, `none` and `one` offer the stops
	// filter, all nonstop trips don't. Without trips, only sorting and the direction's two times
	// are sure to remain.
	const isOffered: Record<FilterKey, boolean> = {
		sort: true,
		price: false,
		types: availableTypes(trips).length > 0,
		stops: new Set(trips.map((trip) => trip.getNumStopsKey())).size > 1,
		departingTakeOff: isDeparting,
		departingLanding: isDeparting,
		returningTakeOff: !isDeparting,
		returningLanding: !isDeparting,
		flightDuration: isSpan(flightDurationsOf(trips)),
		layoverDuration: isSpan(layoverDurationsOf(trips)),
		airlines: getAirlineCodes(trips).length > 1,
		srcAirports: getInfoAirportsCodes(trips, leaving).length > 1,
		dstAirports: getInfoAirportsCodes(trips, arriving).length > 1,
		cities: getCityCodes(trips).length > 1,
	};
	// The order comes from `filterKeys`, not from the record above.
	return filterKeys.filter((key) => isOffered[key]);
}

/** Whoever wants nonstop flights alone has nothing to say about layovers. */
export const visibleFilters = (
	offered: readonly FilterKey[],
	filters: Pick<FlightFilterSet, 'stops'> = {},
) =>
	isNonStopOnly(filters)
		? offered.filter((key) => key !== 'layoverDuration' && key !== 'cities')
		: offered;
