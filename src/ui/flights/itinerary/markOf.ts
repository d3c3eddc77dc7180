import type { Trip } from '@/core/trip/Trip';

/** What is special about a flight: a traveller who may only carry a backpack need not hear of rechecked bags. */
export function markOf(trip: Trip, index: number) {
	if (index >= trip.getNumFlights()) return undefined;
	if (trip.isHiddenCity()) return 'hiddenCity';
	return trip.isVirtualInterlineSegmentAtIndex(index) ? 'selfTransfer' : undefined;
}
