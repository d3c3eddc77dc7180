/*
 * Tells whether filters are set for one direction by checking that their groups are present, not
 * what they contain. A group with every option selected therefore counts too.
 */
import type { Direction } from '@/core/trip/Direction';
import type { FlightFilterSet } from '@/core/trip/FlightFilterSet';
import { type FilterKey, filterKeys } from './filterKeys';

/** Whether the filters hide anything worth a reset. */
export const areModified = (filters: FlightFilterSet | undefined, isDeparting: boolean) =>
	filters !== undefined &&
	filterKeys.some((key) => isInForce(key, filters, isDeparting ? 'departing' : 'returning'));

export function isInForce(key: FilterKey, filters: FlightFilterSet, direction: Direction) {
	// Every list has an order.
	if (key === 'sort') return false;
	// Only these two groups hold separate bounds for each direction, so the other direction's
	// bounds don't count.
	if (key === 'flightDuration' || key === 'layoverDuration') {
		return filters[key]?.[direction] !== undefined;
	}
	return filters[key] !== undefined;
}
