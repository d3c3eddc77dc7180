import type { DatePickerSelectionType } from '@/core/constants/DatePickerSelectionType';
import type { SuggestionsViewType } from '@/core/constants/SuggestionsViewType';
import type { AirportInfo } from '@/core/location/LocationValue';
import type { FareClass } from '@/core/passengers/FareClass';
import type { PassengerCounts } from '@/core/passengers/Passengers';
import type { CarPlace } from '@/core/places/CarPlace';
import type { FlightSuggestion } from '@/core/places/FlightSuggestion';
import type { HotelSuggestion } from '@/core/places/HotelSuggestion';
import type { PickedPlace } from '@/core/searches/SuggestionProps';
import type { LiveParam } from '@/navigation/LiveParam';

/** Every tab has these routes in its stack, so that a search opens within the current tab. */
export type SearchRoutes = {
	Search: SearchRouteParams | undefined;
};

/** Small screens in the inner modal stack. */
export type SearchModalRoutes = {
	DatePicker: DatePickerParams;
	LocationSuggestions: LocationSuggestionsParams;
	HomeAirport: { onClose?: LiveParam<() => void> } | undefined;
};

/**
 * Initial values of the search forms; missing ones come from the last search. Dates are
 * "YYYY-MM-DD".
 */
export type SearchRouteParams = {
	viewType?: SuggestionsViewType;
	source?: FlightSuggestion;
	/** Airport codes, used when the whole places are unknown. */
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
	/** A suggested pick-up, used until the user chooses `carsSource`. */
	carPickup?: CarPlace;
	carsDestination?: CarPlace;
	carsFromDate?: string;
	carsToDate?: string;
	nearestAirport?: AirportInfo;
	/** Each new value opens the place picker for the flight's destination. */
	showDestinationPicker?: unknown;
};

/** "YYYY-MM-DD"; `toDate` is absent for one-way trips. */
export type PickedDates = { fromDate: string; toDate?: string };

export type DatePickerParams = {
	/** Only flights have prices and one-way trips. */
	viewType: SuggestionsViewType;
	type: DatePickerSelectionType;
	fromDate?: string;
	toDate?: string | null;
	/** The route whose prices are shown: codes for airports, slugs for other places. */
	fromAirportCode?: string;
	toAirportCode?: string;
	passengers?: PassengerCounts;
	/** Only economy has prices. */
	fareClass?: FareClass;
	/** "Search" by default. */
	searchButtonTitle?: string;
	/** Called after the picker has closed. */
	didTapSearchButton: LiveParam<(dates: PickedDates) => void>;
};

/** The field that a place is picked for. */
export type SuggestionDirection =
	'source' | 'destination' | 'carsSource' | 'carsDestination' | 'hotel' | 'homeAirport';

export type LocationSuggestionsParams = {
	direction: SuggestionDirection;
	/**
	 * Called after the picker has closed; flights convert the place with
	 * `convertMetaTypeToSuggestion`.
	 */
	onPress: LiveParam<(picked: PickedPlace) => void>;
	/** Hides "Anywhere". */
	hideWildcard?: boolean;
	/** A place to leave out, such as the other end of the flight. */
	slugToIgnore?: string;
};
