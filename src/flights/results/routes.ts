import type { FlightSearch } from '@/core/searches/FlightSearch';
import type { FlightFilterSet } from '@/core/trip/FlightFilterSet';

export type FlightResultsRoutes = {
	Flights: FlightSearchParams;
	WildcardFlights: WildcardFlightsParams;
};

/**
 * What opens the flight results, and the search that they show at any time. An origin with the code
 * `Constants.CURRENT_LOCATION_REPLACEMENT` stands for wherever the device is.
 */
export type FlightSearchParams = Partial<FlightSearch> &
	Pick<FlightSearch, 'srcSuggestion' | 'dstSuggestion' | 'departureDate'> & {
		/** The filters to begin with. */
		filters?: FlightFilterSet | null;
		/** Results that are already open take this search over, with its filters. */
		needsUpdate?: boolean;
		/** A trip to open at once: the departure's flight code, then "," and the return's if there is one. */
		pendingTrip?: string;
		/** The search without a destination that led here. */
		previousScreen?: 'WildcardFlights';
	};

/** A search from one place to anywhere; without a place, from wherever the device is. */
export type WildcardFlightsParams = Partial<Omit<FlightSearch, 'dstSuggestion'>> &
	Pick<FlightSearch, 'departureDate'>;
