import { getDurationLabel } from '@/core/trip/durations';
import type { Trip } from '@/core/trip/Trip';

/** "5h30m", from the clock where the reply doesn't tell. */
export const flownDuration = (trip: Trip) =>
	trip.getFormattedDuration() || getDurationLabel(trip.getDepartureDate(), trip.getArrivalDate());
