import type { FareClass } from '@/core/passengers/FareClass';
import type { PassengerCounts } from '@/core/passengers/Passengers';
import type { FlightSuggestion } from '@/core/places/FlightSuggestion';
import type { FlightFilterSet } from '@/core/trip/FlightFilterSet';

/** What opens the flight results, and the search that they show at any time. */
export type FlightSearchParams = {
	/** The code `Constants.CURRENT_LOCATION_REPLACEMENT` stands for wherever the device is. */
	srcSuggestion: FlightSuggestion;
	dstSuggestion: FlightSuggestion;
	/** "YYYY-MM-DD", as `returnDate`. */
	departureDate: string;
	/** Absent, null or empty: one way. */
	returnDate?: string | null;
	/** One adult unless given. */
	passengers?: PassengerCounts;
	fareClass?: FareClass;
	/** The filters to begin with. */
	filters?: FlightFilterSet | null;
	/** Results that are already open take this search over, with its filters. Links say it in words. */
	needsUpdate?: boolean | 'true';
	/** A trip to open at once: the departure's flight code, then "," and the return's if there is one. */
	pendingTrip?: string;
	/** The search without a destination that led here. */
	previousScreen?: 'WildcardFlights';
};
