import { Config } from '@/core/config/Config';
import { FareClassDefaultForSearch } from '@/core/passengers/FareClass';
import { DEFAULT_NUMBER_OF_HOTELS_ADULTS, Passengers } from '@/core/passengers/Passengers';
import { pickupOf } from '@/core/places/CarPlace';
import {
	type FlightSuggestion,
	type FlightSuggestionV1,
	isAnywhere,
	wildcardFlightSuggestion,
} from '@/core/places/FlightSuggestion';
import {
	isNewFlightSuggestionFormat,
	mapAirportCodeToSuggestion,
	mapFlightSuggestionV1ToSuggestion,
} from '@/core/places/makeFlightSuggestion';
import { isSamePlace } from '@/core/searches/FlightSearch';
import { DEFAULT_NUMBER_OF_ROOMS } from '@/core/searches/HotelSearch';
import { lastHotelCity } from '@/core/searches/lastHotelSearch';
import { LocalDataStorage } from '@/core/storage/LocalDataStorage';
import type { SearchRouteParams } from '../../routes';
import type { SearchForm } from './SearchForm';
import { startingDates } from './searchDates';

/** Takes values from the route, and the rest from the last search. */
export function startingForm(params: SearchRouteParams = {}): SearchForm {
	const { flight, hotel, rental } = startingDates();
	const { source, destination } = routePlaces(params);
	const lastPickup = LocalDataStorage.getSuggestionCarsPickupLocation();
	const carPickup = params.carPickup ?? lastPickup;
	const last = initialRecentDepartureSuggestion();
	// A link may lead to the place where the last search began.
	const srcSuggestion = source ?? (last && isSamePlace(last, destination) ? undefined : last);
	return {
		flight: {
			srcSuggestion,
			dstSuggestion:
				destination ??
				initialRecentDestinationSuggestion(srcSuggestion) ??
				wildcardFlightSuggestion,
			departureDate: params.flightsFromDate ?? flight.departureDate,
			returnDate: params.flightsToDate ?? flight.returnDate,
			passengers: params.flightsPassengers ?? lastTravellers(),
			fareClass: params.fareClass ?? FareClassDefaultForSearch,
		},
		hasMilesSite: Config.getBooleanValue('isAirlineMilesRedirectEnabled'),
		flightSearchWithMiles: false,
		hotel: {
			city: params.hotelsDestination ?? lastHotelCity(),
			checkin: params.hotelsFromDate ?? hotel.checkin,
			checkout: params.hotelsToDate ?? hotel.checkout,
			rooms: params.numberOfRooms ?? DEFAULT_NUMBER_OF_ROOMS,
			passengers: params.hotelsPassengers ?? new Passengers(DEFAULT_NUMBER_OF_HOTELS_ADULTS),
		},
		carsSource: params.carsSource ?? lastPickup,
		carPickup: carPickup && pickupOf(carPickup),
		carsDestination: params.carsDestination,
		rental: {
			initialPickupDate: params.carsFromDate ?? rental.initialPickupDate,
			initialPickupTime: '12:00',
			initialDropoffDate: params.carsToDate ?? rental.initialDropoffDate,
			initialDropoffTime: '12:00',
		},
	};
}

const lastTravellers = () =>
	Passengers.from(
		LocalDataStorage.getRecentPassengersConfig(),
		Config.getBooleanValue('isInfantsSupportEnabled'),
	);

const placeOf = (code?: string) => (code ? mapAirportCodeToSuggestion(code) : undefined);

/** The places of the flight in the route; links have only their codes. */
export const routePlaces = ({ source, src, destination, dst }: SearchRouteParams = {}) => ({
	source: source ?? placeOf(src),
	destination: destination ?? placeOf(dst),
});

/** The departure of the last flight search. */
export const initialRecentDepartureSuggestion = () =>
	restored(LocalDataStorage.getSuggestionFlightsFromAirportNew());

/** The destination of the last flight search, unless it equals the new search's departure. */
function initialRecentDestinationSuggestion(departure?: FlightSuggestion) {
	const place = restored(LocalDataStorage.getSuggestionFlightsToAirportNew());
	return place?._slug === departure?._slug ? undefined : place;
}

function restored(stored?: FlightSuggestion | FlightSuggestionV1): FlightSuggestion | undefined {
	if (!stored) return undefined;
	const place = isNewFlightSuggestionFormat(stored)
		? stored
		: mapFlightSuggestionV1ToSuggestion(stored);
	// The stored name may be in the phone's last language.
	if (isAnywhere(place)) return wildcardFlightSuggestion;
	// Earlier versions stored places as the backend sent them, some without a subtitle.
	return place._slug ? { ...place, subtitle: place.subtitle || '' } : undefined;
}
