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

/** Routes that every tab stack holds, so that a search opens above whichever tab it began in. */
export type SearchRoutes = {
	Search: SearchRouteParams | undefined;
};

/** Small screens of the inner modal stack. */
export type SearchModalRoutes = {
	DatePicker: DatePickerParams;
	LocationSuggestions: LocationSuggestionsParams;
	HomeAirport: { onClose?: LiveParam<() => void> } | undefined;
};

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

/** "YYYY-MM-DD"; one way has no `toDate`. */
export type PickedDates = { fromDate: string; toDate?: string };

/** What opens the date picker. */
export type DatePickerParams = {
	/** Only flights show prices and can go one way. */
	viewType: SuggestionsViewType;
	type: DatePickerSelectionType;
	fromDate?: string;
	toDate?: string | null;
	/** The places whose prices are shown: the code of an airport, the slug of any other. */
	fromAirportCode?: string;
	toAirportCode?: string;
	passengers?: PassengerCounts;
	/** "Search" unless given. */
	searchButtonTitle?: string;
	/** Called when the picker has closed. */
	didTapSearchButton: LiveParam<(dates: PickedDates) => void>;
};

/** The place that is asked for. */
export type SuggestionDirection =
	'source' | 'destination' | 'carsSource' | 'carsDestination' | 'hotel' | 'homeAirport';

/** What opens the place picker. */
export type LocationSuggestionsParams = {
	direction: SuggestionDirection;
	/** Called when the picker has closed; a flight's place comes out of `convertMetaTypeToSuggestion`. */
	onPress: LiveParam<(picked: PickedPlace) => void>;
	/** Doesn't offer "Anywhere". */
	hideWildcard?: boolean;
	/** A place that would make no sense. */
	slugToIgnore?: string;
};
