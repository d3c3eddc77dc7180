import type { FlightSearch } from '@/core/searches/FlightSearch';
import type { FlightFilterSet } from '@/core/trip/FlightFilterSet';

export type FlightResultsRoutes = {
	Flights: FlightSearchParams;
	WildcardFlights: WildcardFlightsParams;
};

/**
 * Opens the flight results, and always holds their current search. An origin with the code
 * `Constants.CURRENT_LOCATION_REPLACEMENT` stands for the device's location.
 */
export type FlightSearchParams = Partial<FlightSearch> &
	Pick<FlightSearch, 'srcSuggestion' | 'dstSuggestion' | 'departureDate'> & {
		/** The initial filters. */
		filters?: FlightFilterSet | null;
		/** Makes results that are already open switch to this search and its filters. */
		needsUpdate?: boolean;
		/**
		 * A trip to open at once: the flight code of the departure, then "," and that of the return, if
		 * any.
		 */
		pendingTrip?: string;
		/** Set if the results were opened from a search without a destination. */
		previousScreen?: 'WildcardFlights';
	};

/** A search from one place to anywhere; without an origin, from the device's location. */
export type WildcardFlightsParams = Partial<Omit<FlightSearch, 'dstSuggestion'>> &
	Pick<FlightSearch, 'departureDate'>;
