import type { FormRecord } from '@/core/backend/encodeData';
import { Router } from '@/core/backend/Router';
import { InAppBrowser } from '@/core/browser/InAppBrowser';
import { Constants } from '@/core/constants/Constants';
import { DatePickerSelectionType } from '@/core/constants/DatePickerSelectionType';
import { SuggestionsViewType } from '@/core/constants/SuggestionsViewType';
import type { AirportInfo } from '@/core/location/LocationValue';
import { Passengers } from '@/core/passengers/Passengers';
import { getSuggestionAirportCodeOrSlug } from '@/core/places/FlightSuggestion';
import {
	mapAirportToSuggestion,
	mapFlightAlertToSuggestions,
} from '@/core/places/makeFlightSuggestion';
import type { FlightSearch, FlightSearchDraft } from '@/core/searches/FlightSearch';
import type { FlightFilterSet } from '@/core/trip/FlightFilterSet';
import type { FlightSearchAlert } from '@/core/user/FlightSearchAlert';
import { defaultSearchDates } from '../form/searchDates';

/** Its prices are of another day: the results look for new ones. */
export function trackedFlightSearch(
	alert: FlightSearchAlert,
	{ fareClass }: Pick<FlightSearch, 'fareClass'>,
) {
	const { src, dst } = mapFlightAlertToSuggestions(alert);
	return {
		srcSuggestion: src,
		dstSuggestion: dst,
		departureDate: alert.depart_date,
		returnDate: alert.return_date ?? undefined,
		passengers: new Passengers(),
		fareClass,
		filters: alert.filters,
		needsUpdate: true,
	};
}

/** From where the user is to anywhere, on the days that a new search begins with. */
export function anywhereSearch(airport: AirportInfo) {
	const { fromDate, flightToDate } = defaultSearchDates();
	return {
		srcSuggestion: mapAirportToSuggestion(airport),
		departureDate: fromDate,
		returnDate: flightToDate,
	};
}

type FilteredSearch = FlightSearch & { filters?: FlightFilterSet | null };

/** Shows a search on the site for tickets that are paid with miles. */
export const openMilesSite = (search: FilteredSearch) =>
	InAppBrowser.open(Router.buildUrl(Constants.FLIGHT_POINTS_REDIRECT_URL, milesQueryOf(search)));

export const milesQueryOf = (search: FilteredSearch): FormRecord => ({
	from: search.srcSuggestion._slug,
	to: search.dstSuggestion._slug,
	depart: search.departureDate,
	return: search.returnDate,
	fare_class: search.fareClass,
	filters: search.filters ?? undefined,
	...Passengers.queryParams(search.passengers),
});

/** What the date picker has to know of a search to offer other dates for it, with their prices. */
export function flightDatesOf(search: FlightSearchDraft) {
	const { srcSuggestion, dstSuggestion, departureDate, returnDate, passengers } = search;
	const { ROUND_TRIP, ONE_WAY } = DatePickerSelectionType;
	return {
		viewType: SuggestionsViewType.FLIGHTS,
		type: returnDate ? ROUND_TRIP : ONE_WAY,
		fromDate: departureDate,
		toDate: returnDate,
		fromAirportCode: srcSuggestion && getSuggestionAirportCodeOrSlug(srcSuggestion),
		toAirportCode: dstSuggestion && getSuggestionAirportCodeOrSlug(dstSuggestion),
		passengers,
	};
}
