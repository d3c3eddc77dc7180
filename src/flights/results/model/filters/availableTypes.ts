import { Config } from '@/core/config/Config';
import type { Trip, TripType } from '@/core/trip/Trip';

/** The unusual kinds of itinerary among these trips: ordinary ones can't be dropped. */
export function availableTypes(trips: readonly Trip[]): TripType[] {
	const types: TripType[] = [];
	if (trips.some((trip) => trip.isHiddenCity())) types.push('hiddenCity');
	if (
		Config.getBooleanValue('isSelfTransferLayoverUiEnabled') &&
		trips.some((trip) => trip.isVirtualInterline())
	) {
		types.push('vi');
	}
	return types;
}
