/*
 * Remembers the last inputs of the hotel, flight and car searches. Most entries are a key, a check
 * and perhaps a default, from which accessors makes the getter and setter. The car pickup and the
 * search dates are written by hand, because the one filters what it reads and the other takes two
 * arguments.
 */
import { fieldsOf } from '@/core/backend/sentValues';
import { DatePickerSelectionType } from '@/core/constants/DatePickerSelectionType';
import type { PassengerCounts } from '@/core/passengers/Passengers';
import type { CarPlace } from '@/core/places/CarPlace';
import type { FlightSuggestion, FlightSuggestionV1 } from '@/core/places/FlightSuggestion';
import { LocalizedStrings } from '@/l10n/LocalizedStrings';
import { accessors, isRecord, isText, setting } from './setting';

type FlightPlace = FlightSuggestion | FlightSuggestionV1;
/** "YYYY-MM-DD"; one-way searches have no `to`. */
type SearchDates = { from: string; to?: string };

/**
 * Looks for membership, not truthiness, since 0 is a valid type.
 */
const isSelectionType = (stored: unknown): stored is DatePickerSelectionType =>
	Object.values<unknown>(DatePickerSelectionType).includes(stored);

/** The home screen shows the place, so a damaged one would end the app at every start. */
function isFlightPlace(stored: unknown): stored is FlightPlace {
	// One complete pair is enough, but halves don't mix: a title with a value and no _slug is
	// refused.
	const { title, _slug, name, value } = fieldsOf(stored);
	return (isText(title) && isText(_slug)) || (isText(name) && isText(value));
}

const carsPickup = setting('SUGGESTIONS_CARS_PICKUP', isRecord<CarPlace>());
const searchDates = setting('MOST_RECENT_SEARCH_DATES', isRecord<SearchDates>());
/**
 * Read once when the module loads, so these defaults don't follow a later change of the strings.
 */
const { defaultCityName, defaultCityID } = LocalizedStrings.suggestions;

/** Last choices, with which the search forms start. */
export const searchSettings = {
	...accessors({
		SuggestionHotelsDestination: setting('SUGGESTIONS_HOTELS_DESTINATION', isText, defaultCityName),
		SuggestionHotelsCityID: setting('SUGGESTIONS_HOTELS_CITY_ID', isText, String(defaultCityID)),
		SuggestionHotelsCheckinDate: setting('SUGGESTIONS_HOTELS_CHECKIN', isText),
		SuggestionHotelsCheckoutDate: setting('SUGGESTIONS_HOTELS_CHECKOUT', isText),
		SuggestionFlightsFromAirportNew: setting('SUGGESTIONS_FLIGHTS_FROM_AIRPORT_NEW', isFlightPlace),
		SuggestionFlightsToAirportNew: setting('SUGGESTIONS_FLIGHTS_TO_AIRPORT_NEW', isFlightPlace),
		MostRecentFlightSearchType: setting<DatePickerSelectionType>(
			'MOST_RECENT_SEARCH_TYPE',
			isSelectionType,
			DatePickerSelectionType.ROUND_TRIP,
		),
		/** Read with `Passengers.from`, which adds missing counts. */
		RecentPassengersConfig: setting(
			'RECENT_PASSENGERS_CONFIG',
			isRecord<Partial<PassengerCounts>>(),
			{},
		),
		DealsAirport: setting('DEALS_AIRPORT', isText),
	}),

	/** Undefined for a place without an identifier, which can't be searched for. */
	getSuggestionCarsPickupLocation(): CarPlace | undefined {
		const place = carsPickup.get();
		// The empty object lets a missing place be taken apart without an error.
		const { objectID, code, _slug }: { objectID?: string; code?: string; _slug?: string } =
			place ?? {};
		// An empty text is no identifier: with objectID '' and code 'JFK' the place is returned
		// because of its code.
		return objectID || code || _slug ? place : undefined;
	},
	setSuggestionCarsPickupLocation: carsPickup.set,

	getMostRecentFlightSearchDates: () => searchDates.get(),
	// Without `to` the field is undefined, and JSON leaves it out on the device.
	setMostRecentFlightSearchDates: (from: string, to?: string) => searchDates.set({ from, to }),
};
