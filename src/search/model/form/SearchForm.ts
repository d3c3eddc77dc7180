import type { FareClass } from '@/core/passengers/FareClass';
import type { PassengerCounts } from '@/core/passengers/Passengers';
import type { CarPlace, CarSuggestion } from '@/core/places/CarPlace';
import type { FlightSuggestion } from '@/core/places/FlightSuggestion';
import type { HotelSuggestion } from '@/core/places/HotelSuggestion';

/** "YYYY-MM-DD" */
export type SearchDates = {
	flightsFromDate: string;
	/** Absent: one way. */
	flightsToDate?: string;
	hotelsFromDate: string;
	hotelsToDate: string;
	carsFromDate: string;
	carsToDate: string;
};

/** What the three search forms hold at any time. */
export type SearchForm = SearchDates & {
	source?: FlightSuggestion;
	destination?: FlightSuggestion;
	flightsPassengers: PassengerCounts;
	fareClass: FareClass;
	/** The search goes to the site for tickets that are paid with miles. */
	flightSearchWithMiles: boolean;
	hotelsDestination?: HotelSuggestion;
	hotelsPassengers: PassengerCounts;
	numberOfRooms: number;
	carsSource?: CarPlace;
	/** Where a car could be picked up while no `carsSource` is chosen. */
	carPickup?: Pick<CarSuggestion, '_slug' | 'title'>;
	/** Absent: the car goes back to where it was picked up. */
	carsDestination?: CarPlace;
};
