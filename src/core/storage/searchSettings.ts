import { DatePickerSelectionType } from '@/core/constants/DatePickerSelectionType';
import type { PassengerCounts } from '@/core/passengers/Passengers';
import type { CarPlace } from '@/core/places/CarPlace';
import type { FlightSuggestion, FlightSuggestionV1 } from '@/core/places/FlightSuggestion';
import { LocalizedStrings } from '@/l10n/LocalizedStrings';
import { isText, recordOf, setting } from './setting';

type FlightPlace = FlightSuggestion | FlightSuggestionV1;
/** "YYYY-MM-DD"; one way has no `to`. */
type SearchDates = { from: string; to?: string };

const isSelectionType = (stored: unknown): stored is DatePickerSelectionType =>
	Object.values<unknown>(DatePickerSelectionType).includes(stored);

const hotelsDestination = setting('SUGGESTIONS_HOTELS_DESTINATION', isText);
const hotelsCityID = setting('SUGGESTIONS_HOTELS_CITY_ID', isText);
const hotelsCheckin = setting('SUGGESTIONS_HOTELS_CHECKIN', isText);
const hotelsCheckout = setting('SUGGESTIONS_HOTELS_CHECKOUT', isText);
const flightsFrom = setting('SUGGESTIONS_FLIGHTS_FROM_AIRPORT_NEW', recordOf<FlightPlace>());
const flightsTo = setting('SUGGESTIONS_FLIGHTS_TO_AIRPORT_NEW', recordOf<FlightPlace>());
const carsPickup = setting('SUGGESTIONS_CARS_PICKUP', recordOf<CarPlace>());
const searchType = setting('MOST_RECENT_SEARCH_TYPE', isSelectionType);
const searchDates = setting('MOST_RECENT_SEARCH_DATES', recordOf<SearchDates>());
const passengers = setting('RECENT_PASSENGERS_CONFIG', recordOf<Partial<PassengerCounts>>());
const dealsAirport = setting('DEALS_AIRPORT', isText);

/** What the forms offer again on the next visit. */
export const searchSettings = {
	getSuggestionHotelsDestination: () =>
		hotelsDestination.get(LocalizedStrings.suggestions.defaultCityName),
	setSuggestionHotelsDestination: hotelsDestination.set,
	getSuggestionHotelsCityID: () =>
		hotelsCityID.get(String(LocalizedStrings.suggestions.defaultCityID)),
	setSuggestionHotelsCityID: hotelsCityID.set,
	getSuggestionHotelsCheckinDate: () => hotelsCheckin.get(),
	setSuggestionHotelsCheckinDate: hotelsCheckin.set,
	getSuggestionHotelsCheckoutDate: () => hotelsCheckout.get(),
	setSuggestionHotelsCheckoutDate: hotelsCheckout.set,

	getSuggestionFlightsFromAirportNew: () => flightsFrom.get(),
	setSuggestionFlightsFromAirportNew: flightsFrom.set,
	getSuggestionFlightsToAirportNew: () => flightsTo.get(),
	setSuggestionFlightsToAirportNew: flightsTo.set,

	/** A place without an identifier can't be searched for. */
	getSuggestionCarsPickupLocation(): CarPlace | undefined {
		const place = carsPickup.get();
		const { objectID, code, _slug }: { objectID?: string; code?: string; _slug?: string } =
			place ?? {};
		return objectID || code || _slug ? place : undefined;
	},
	setSuggestionCarsPickupLocation: carsPickup.set,

	getMostRecentFlightSearchType: () => searchType.get(DatePickerSelectionType.ROUND_TRIP),
	setMostRecentFlightSearchType: searchType.set,
	getMostRecentFlightSearchDates: () => searchDates.get(),
	setMostRecentFlightSearchDates: (from: string, to?: string) => searchDates.set({ from, to }),

	/** For `Passengers.from`, which fills the gaps. */
	getRecentPassengersConfig: () => passengers.get({}),
	setRecentPassengersConfig: passengers.set,
	getDealsAirport: () => dealsAirport.get(),
	setDealsAirport: dealsAirport.set,
};
