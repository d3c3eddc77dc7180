import type { PassengerCounts } from '@/core/passengers/Passengers';

/** Whose prices the date picker shows: from and to an airport's code or a place's slug. */
export type FlexSearch = { from: string; to: string; passengers?: PassengerCounts };
