import { Config } from '@/core/config/Config';
import { FareClassDefaultForSearch } from '@/core/passengers/FareClass';
import { DEFAULT_NUMBER_OF_HOTELS_ADULTS, Passengers } from '@/core/passengers/Passengers';
import { wildcardFlightSuggestion } from '@/core/places/FlightSuggestion';
import { LocalDataStorage } from '@/core/storage/LocalDataStorage';
import type { SearchRouteParams } from '../SearchRouteParams';
import { pickupOf } from './changePlaces';
import type { SearchForm } from './SearchForm';
import { startingDates } from './searchDates';
import {
	initialHotelCity,
	initialRecentDepartureSuggestion,
	initialRecentDestinationSuggestion,
	routePlaces,
} from './startingPlaces';

/** What the route brings, and the last search for the rest. */
export function startingForm(params: SearchRouteParams = {}): SearchForm {
	const dates = startingDates();
	const { source, destination } = routePlaces(params);
	const lastPickup = LocalDataStorage.getSuggestionCarsPickupLocation();
	const carPickup = params.carPickup ?? lastPickup;
	return {
		source: source ?? initialRecentDepartureSuggestion(),
		destination: destination ?? initialRecentDestinationSuggestion() ?? wildcardFlightSuggestion,
		flightsFromDate: params.flightsFromDate ?? dates.flightsFromDate,
		flightsToDate: params.flightsToDate ?? dates.flightsToDate,
		flightsPassengers: params.flightsPassengers ?? lastTravellers(),
		fareClass: params.fareClass ?? FareClassDefaultForSearch,
		flightSearchWithMiles: false,
		hotelsDestination: params.hotelsDestination ?? initialHotelCity(),
		hotelsFromDate: params.hotelsFromDate ?? dates.hotelsFromDate,
		hotelsToDate: params.hotelsToDate ?? dates.hotelsToDate,
		hotelsPassengers: params.hotelsPassengers ?? new Passengers(DEFAULT_NUMBER_OF_HOTELS_ADULTS),
		numberOfRooms: params.numberOfRooms ?? 1,
		carsSource: params.carsSource ?? lastPickup,
		carPickup: carPickup && pickupOf(carPickup),
		carsDestination: params.carsDestination,
		carsFromDate: params.carsFromDate ?? dates.carsFromDate,
		carsToDate: params.carsToDate ?? dates.carsToDate,
	};
}

const lastTravellers = () =>
	Passengers.from(
		LocalDataStorage.getRecentPassengersConfig(),
		Config.getBooleanValue('isInfantsSupportEnabled'),
	);
