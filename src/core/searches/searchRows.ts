/*
 * Turns stored searches into rows for the list below the search form. The cache supplies the
 * records, and the fields that a record has decide whether it is laid out as a flight, hotel or
 * car. Each row keeps its record as `meta`, so that picking the row can repeat the search, and
 * takes over the record's key. A null row is dropped by the `flatMap` and not replaced.
 */
import { Config } from '@/core/config/Config';
import type { SuggestionsViewType } from '@/core/constants/SuggestionsViewType';
import { DateFormatter } from '@/core/dates/DateFormatter';
import { type PassengerCounts, Passengers } from '@/core/passengers/Passengers';
import type {
	RecentCarSearch,
	RecentFlightSearch,
	RecentHotelSearch,
	RecentSearchRecord,
} from '@/core/searches/RecentSearch';
import { RecentSuggestionsCache } from '@/core/searches/RecentSuggestionsCache';
import type { PickedSearch, SuggestionProps } from '@/core/searches/SuggestionProps';
import { replaceWindows1252 } from '@/core/text/markup';
import { join } from '@/core/text/text';
import { LocalizedStrings } from '@/l10n/LocalizedStrings';

/** The last searches of these kinds as rows. Fewer than `count` if some can't be repeated. */
export const getRecentSuggestions = async (
	viewTypes: readonly SuggestionsViewType[],
	count: number,
) =>
	(await RecentSuggestionsCache.getAll(viewTypes, count)).flatMap(
		(search) => mapRecentSearchToSuggestion(search) ?? [],
	);

export type SearchRow = SuggestionProps<PickedSearch>;

/**
 * Called without their object from here on, so neither may rely on `this`.
 */
const { suggestionsFormat, carsSuggestionsFormat } = DateFormatter;

/** The row of a stored search; null for a car search that the current car site can't open. */
function mapRecentSearchToSuggestion(search: RecentSearchRecord): SearchRow | null {
	// The field names are the only mark of a record's kind. Both forms of a car search end up in
	// the last line, so a new kind needs its own check above it.
	if ('fromAirportCode' in search) return flightRow(search);
	if ('destination_city' in search) return hotelRow(search);
	return carRow(search);
}

function flightRow(search: RecentSearchRecord<RecentFlightSearch>): SearchRow {
	const { fromAirportCode, toAirportCode, fromRegionName, toRegionName } = search;
	// One region name is enough to switch both ends to region names. An end without one then shows
	// its airport code, even if its city is known: "JFK to Germany".
	const isBetweenAirports = !fromRegionName && !toRegionName;
	const [from, to] = isBetweenAirports
		? [search.fromAirportCity, search.toAirportCity]
		: [fromRegionName, toRegionName];
	return {
		type: 'flight',
		meta: search,
		key: search.key,
		title: replaceWindows1252(
			LocalizedStrings.suggestions.fromToLabel(from || fromAirportCode, to || toAirportCode),
		),
		titleRight: isBetweenAirports ? `${fromAirportCode} - ${toAirportCode}` : undefined,
		desc: suggestionsFormat(search.fromDate, search.toDate),
		guests: countOf(search.passengers),
	};
}

const hotelRow = (search: RecentSearchRecord<RecentHotelSearch>): SearchRow => ({
	type: 'hotel',
	meta: search,
	key: search.key,
	title: replaceWindows1252(search.destination_city),
	desc: suggestionsFormat(search.checkin_date, search.checkout_date),
	rooms: search.rooms,
	guests: countOf(search.passengers),
});

function carRow(search: RecentSearchRecord<RecentCarSearch>): SearchRow | null {
	const isForOwnResults = 'initialPickupCitySlug' in search;
	// Searches with a city slug belong to the app's own results, the others to the partner's site.
	// Each form is shown only while its own integration is in use; the record itself stays stored.
	if (isForOwnResults !== Config.getBooleanValue('isNewCarsIntegrationEnabled')) return null;
	// `as const` keeps `type` the literal 'car', by which `PickedSearch` tells its members apart.
	const row = { type: 'car', meta: search, key: search.key } as const;
	if (!isForOwnResults) {
		const { pickup_city, dropoff_city, pickup_date, dropoff_date } = search;
		return {
			...row,
			title: carTitle(pickup_city, dropoff_city),
			desc: carsSuggestionsFormat(pickup_date, dropoff_date),
		};
	}
	return {
		...row,
		title: carTitle(search.initialPickupCityName, search.initialDropoffCityName),
		desc: carsSuggestionsFormat(
			carTime(search.initialPickupDate, search.initialPickupTime),
			carTime(search.initialDropoffDate, search.initialDropoffTime),
		),
	};
}

/** Two place names only fit on one line without their countries. */
const carTitle = (pickup: string, dropoff: string) =>
	pickup === dropoff
		? pickup
		: join(
				[pickup, dropoff].map((name) => name.split(',')[0]),
				' - ',
			);

/**
 * Brings date and time into one compact text, as `carsSuggestionsFormat` gets it for both forms of
 * search: 2026-03-12 and 10:00 become 20260312T10:00.
 */
const carTime = (date: string, time: string) => `${date.replaceAll('-', '')}T${time}`;

/**
 * Undefined without passengers, so that the row shows no number instead of a zero.
 */
const countOf = (passengers?: PassengerCounts) =>
	passengers && Passengers.getTotalPassengersNumber(passengers);
