import { Config } from '@/core/config/Config';
import { DatePickerSelectionType } from '@/core/constants/DatePickerSelectionType';
import { SuggestionsViewType } from '@/core/constants/SuggestionsViewType';
import type { AirportInfo } from '@/core/location/LocationValue';
import { type FareClass, FareClassDefaultForSearch } from '@/core/passengers/FareClass';
import { type PassengerCounts, Passengers } from '@/core/passengers/Passengers';
import {
	type FlightSuggestion,
	getSuggestionAirportCodeOrSlug,
} from '@/core/places/FlightSuggestion';
import { mapAirportToSuggestion } from '@/core/places/makeFlightSuggestion';
import type { FlightSearchRequest } from '@/core/trip/FlightSearchResponse';
import { defaultSearchDates } from './defaultSearchDates';

/** A flight search, the same record in form, route, results and itinerary. */
export type FlightSearch = {
	srcSuggestion: FlightSuggestion;
	dstSuggestion: FlightSuggestion;
	/** "YYYY-MM-DD", as `returnDate`. */
	departureDate: string;
	/** undefined: one way. Always present, since a route keeps parameters that are left out. */
	returnDate: string | undefined;
	passengers: PassengerCounts;
	fareClass: FareClass;
};

type Places = 'srcSuggestion' | 'dstSuggestion';

/** A search whose places may be missing. */
export type FlightSearchDraft = Omit<FlightSearch, Places> & Partial<Pick<FlightSearch, Places>>;

export const isCompleteSearch = (search: FlightSearchDraft): search is FlightSearch =>
	search.srcSuggestion !== undefined && search.dstSuggestion !== undefined;

/** Swaps origin and destination. */
export const flipPlaces = <Search extends FlightSearchDraft>(search: Search): Search => ({
	...search,
	srcSuggestion: search.dstSuggestion,
	dstSuggestion: search.srcSuggestion,
});

/** Compares by code, since a place from a link has only that. */
export const isSamePlace = (a: FlightSuggestion, b?: FlightSuggestion) =>
	a._slug === b?._slug || (a.code !== undefined && a.code === b?.code);

export const isSameRoute = (a: Pick<FlightSearch, Places>, b: Pick<FlightSearch, Places>) =>
	isSamePlace(a.srcSuggestion, b.srcSuggestion) && isSamePlace(a.dstSuggestion, b.dstSuggestion);

/** Whether the results of one search also apply to the other. */
export const isSameSearch = (a: FlightSearch, b: FlightSearch) =>
	isSameRoute(a, b) &&
	a.departureDate === b.departureDate &&
	a.returnDate === b.returnDate &&
	countsOf(a) === countsOf(b) &&
	a.fareClass === b.fareClass;

const countsOf = ({ passengers }: FlightSearch) =>
	Object.values(Passengers.queryParams(passengers)).join();

/** The search in the form that analytics and checkouts take. */
export const searchRequestOf = (search: FlightSearch): FlightSearchRequest => ({
	src: search.srcSuggestion._slug,
	dst: search.dstSuggestion._slug,
	when: search.departureDate,
	whenBack: search.returnDate ?? null,
	counts: {
		adults: search.passengers.adults,
		children: search.passengers.children,
		infants_lap: search.passengers.infantsLap,
		infants_seat: search.passengers.infantsSeat,
	},
	fareClass: search.fareClass,
});

/** Price alerts, price histories and the calendar only know the prices of economy. */
export const hasTrackedCabin = ({ fareClass }: { fareClass?: FareClass }) =>
	(fareClass ?? FareClassDefaultForSearch) === FareClassDefaultForSearch ||
	!Config.getBooleanValue('isFareClassSelectionEnabled');

/** A search from the user's airport to anywhere, on the default dates. */
export function anywhereSearch(airport: AirportInfo) {
	const { fromDate, flightToDate } = defaultSearchDates();
	return {
		srcSuggestion: mapAirportToSuggestion(airport),
		departureDate: fromDate,
		returnDate: flightToDate,
	};
}

/** Parameters with which the date picker shows prices for the search. */
export function flightDatesOf(search: FlightSearchDraft) {
	const { srcSuggestion, dstSuggestion, departureDate, returnDate, passengers, fareClass } = search;
	const { ROUND_TRIP, ONE_WAY } = DatePickerSelectionType;
	return {
		viewType: SuggestionsViewType.FLIGHTS,
		type: returnDate ? ROUND_TRIP : ONE_WAY,
		fromDate: departureDate,
		toDate: returnDate,
		fromAirportCode: srcSuggestion && getSuggestionAirportCodeOrSlug(srcSuggestion),
		toAirportCode: dstSuggestion && getSuggestionAirportCodeOrSlug(dstSuggestion),
		passengers,
		fareClass,
	};
}
