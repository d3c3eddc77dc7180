/*
 * Maps filter keys and sort orders to localized texts. The Record types make the compiler demand a
 * title for each key.
 */
import type { FlightFilterSet } from '@/core/trip/FlightFilterSet';
import { LocalizedStrings } from '@/l10n/LocalizedStrings';
import type { FilterKey } from './filterKeys';

const texts = LocalizedStrings.filters;

/**
 * The texts are read once, when the module loads. Take-off and landing have the same title in both
 * directions.
 */
export const filterTitles: Record<FilterKey, string> = {
	sort: texts.headerSorting,
	price: texts.headerPriceRange,
	types: texts.headerType,
	stops: texts.headerStops,
	departingTakeOff: texts.headerTakeOff,
	departingLanding: texts.headerLanding,
	returningTakeOff: texts.headerTakeOff,
	returningLanding: texts.headerLanding,
	flightDuration: texts.headerFlightDuration,
	layoverDuration: texts.headerLayoverDuration,
	airlines: texts.headerAirlines,
	srcAirports: texts.headerDepartureAirport,
	dstAirports: texts.headerArrivalAirport,
	cities: texts.headerLayoverCities,
};

/**
 * An unset order has no entry, so callers must choose a default before the lookup.
 */
export const sortTitles: Record<NonNullable<FlightFilterSet['sort']>, string> = {
	duration: texts.sortDuration,
	cost: texts.sortCost,
	value: texts.sortValue,
};
