import type { FlightSearchParams } from './FlightSearchParams';

/** A search from one place to anywhere; without a place, from wherever the device is. */
export type WildcardFlightsParams = Pick<FlightSearchParams, 'departureDate'> &
	Partial<Omit<FlightSearchParams, 'dstSuggestion' | 'filters' | 'pendingTrip' | 'previousScreen'>>;
