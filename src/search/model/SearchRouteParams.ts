import type { SuggestionsViewType } from '@/core/constants/SuggestionsViewType';
import type { AirportInfo } from '@/core/location/LocationValue';
import type { FareClass } from '@/core/passengers/FareClass';
import type { PassengerCounts } from '@/core/passengers/Passengers';
import type { CarPlace } from '@/core/places/CarPlace';
import type { FlightSuggestion } from '@/core/places/FlightSuggestion';
import type { HotelSuggestion } from '@/core/places/HotelSuggestion';

/** What the search forms begin with. What is missing comes from the last search. Dates are "YYYY-MM-DD". */
export type SearchRouteParams = {
	viewType?: SuggestionsViewType;
	source?: FlightSuggestion;
	/** Codes, for want of the places themselves. */
	src?: string;
	destination?: FlightSuggestion;
	dst?: string;
	flightsFromDate?: string;
	flightsToDate?: string;
	flightsPassengers?: PassengerCounts;
	fareClass?: FareClass;
	hotelsDestination?: HotelSuggestion;
	hotelsFromDate?: string;
	hotelsToDate?: string;
	hotelsPassengers?: PassengerCounts;
	numberOfRooms?: number;
	carsSource?: CarPlace;
	/** Offered while no `carsSource` is chosen. */
	carPickup?: CarPlace;
	carsDestination?: CarPlace;
	carsFromDate?: string;
	carsToDate?: string;
	nearestAirport?: AirportInfo;
	/** Each new value opens the picker of the flight's destination. */
	showDestinationPicker?: unknown;
};
