import type { Trip } from '@/core/trip/Trip';

export type Direction = 'departing' | 'returning';

/** A list holds trips of one direction: returns know the departure they belong to. */
export const directionOf = (trips: readonly Trip[]): Direction =>
	trips[0]?.getDepartTrip() ? 'returning' : 'departing';
