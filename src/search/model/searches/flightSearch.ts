/*
 * Converts flight searches between forms: a price alert into a search that can be run, and a
 * search into the query of the miles site. Opening that site goes through the same query builder
 * that the tests call directly.
 */
import type { FormRecord } from '@/core/backend/encodeData';
import { Router } from '@/core/backend/Router';
import { InAppBrowser } from '@/core/browser/InAppBrowser';
import { Constants } from '@/core/constants/Constants';
import { FareClassDefaultForSearch } from '@/core/passengers/FareClass';
import { Passengers } from '@/core/passengers/Passengers';
import { mapFlightAlertToSuggestions } from '@/core/places/makeFlightSuggestion';
import type { FlightSearch } from '@/core/searches/FlightSearch';
import type { FlightFilterSet } from '@/core/trip/FlightFilterSet';
import type { FlightSearchAlert } from '@/core/user/FlightSearchAlert';

/** The search of a price alert, which watches economy. `needsUpdate`: its prices are outdated. */
export function trackedFlightSearch(alert: FlightSearchAlert) {
	const { src, dst } = mapFlightAlertToSuggestions(alert);
	// An alert marks a one-way trip with a null return date, which becomes undefined here. It
	// holds no travellers either, so the default passengers stand in.
	return {
		srcSuggestion: src,
		dstSuggestion: dst,
		departureDate: alert.depart_date,
		returnDate: alert.return_date ?? undefined,
		passengers: new Passengers(),
		fareClass: FareClassDefaultForSearch,
		filters: alert.filters,
		needsUpdate: true,
	};
}

type FilteredSearch = FlightSearch & { filters?: FlightFilterSet | null };

/** Opens the site for tickets paid with miles. */
export const openMilesSite = (search: FilteredSearch) =>
	InAppBrowser.open(Router.buildUrl(Constants.FLIGHT_POINTS_REDIRECT_URL, milesQueryOf(search)));

/**
 * A one-way trip leaves `return` undefined, and null filters become undefined as well, so that
 * encoding the record leaves them out. The passenger counts are spread in beside the other fields.
 */
export const milesQueryOf = (search: FilteredSearch): FormRecord => ({
	from: search.srcSuggestion._slug,
	to: search.dstSuggestion._slug,
	depart: search.departureDate,
	return: search.returnDate,
	fare_class: search.fareClass,
	filters: search.filters ?? undefined,
	...Passengers.queryParams(search.passengers),
});
