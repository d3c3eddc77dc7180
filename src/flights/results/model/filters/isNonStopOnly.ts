/*
 * Detects a stops filter that selects nonstop trips and nothing else.
 */
import type { FlightFilterSet } from '@/core/trip/FlightFilterSet';

export const isNonStopOnly = ({ stops }: Pick<FlightFilterSet, 'stops'>) =>
	stops?.none === true && !stops.one && !stops.many;
