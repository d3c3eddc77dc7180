import type { Trip } from './Trip';

/** The way out, or the way back. */
export type Direction = 'departing' | 'returning';

/** A list holds trips of one direction: returns know the departure they belong to. */
export const directionOf = (trips: readonly Trip[]): Direction =>
	trips[0]?.getDepartTrip() ? 'returning' : 'departing';
