import type { Trip } from './Trip';

/** The outbound or the return flight. */
export type Direction = 'departing' | 'returning';

/** All trips in a list have the same direction. Returns know their departure. */
export const directionOf = (trips: readonly Trip[]): Direction =>
	trips[0]?.getDepartTrip() ? 'returning' : 'departing';
