import type { Trip } from '@/core/trip/Trip';

/** Never moves: a list that stands at its top stays there, and shows the cheaper trips that arrive. */
export const TOP_ROW = 'top';

export type TripRow = Trip | typeof TOP_ROW;
