import { typedObjectKeys } from '@/core/collections/typedObjectKeys';
import type { FlightFilterSet } from '@/core/trip/FlightFilterSet';

/** Whether the filters hide anything worth a reset: a chosen order doesn't. */
export function areModified(filters: FlightFilterSet | null | undefined, isDeparting: boolean) {
	if (!filters) return false;
	const direction = isDeparting ? 'departing' : 'returning';
	return typedObjectKeys(filters).some((key) => {
		if (key === 'sort') return false;
		if (key === 'flightDuration' || key === 'layoverDuration') {
			return filters[key]?.[direction] !== undefined;
		}
		return filters[key] !== undefined;
	});
}
