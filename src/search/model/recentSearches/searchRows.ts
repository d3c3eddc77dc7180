/*
 * Turns remembered searches, flight alerts and a nearby airport into rows of one common shape for
 * a list. Remembered searches are read from the cache, sorted by the fields they carry into
 * flights, hotels or cars, and given a title and a formatted date line by the builder for that
 * kind. A builder that returns null drops its search, since the caller flattens the results. The
 * source record travels along in `meta`, so whoever receives a row can repeat the search from it.
 */
import { Config } from '@/core/config/Config';
import type { SuggestionsViewType } from '@/core/constants/SuggestionsViewType';
import { DateFormatter } from '@/core/dates/DateFormatter';
import type { AirportInfo } from '@/core/location/LocationValue';
import { type PassengerCounts, Passengers } from '@/core/passengers/Passengers';
import type {
	RecentCarSearch,
	RecentFlightSearch,
	RecentHotelSearch,
	RecentSearchRecord,
} from '@/core/searches/RecentSearch';
import { RecentSuggestionsCache } from '@/core/searches/RecentSuggestionsCache';
import { replaceWindows1252 } from '@/core/text/markup';
import { join } from '@/core/text/text';
import type { FlightSearchAlert } from '@/core/user/FlightSearchAlert';
import { LocalizedStrings } from '@/l10n/LocalizedStrings';
import { mapAirportToHotelCity } from '../places/pickedPlaces';
import type { PickedSearch, SuggestionProps } from '../SuggestionProps';

/** The last searches of these kinds as rows; fewer than `count` when some can't be made any more. */
export const getRecentSuggestions = async (
	viewTypes: readonly SuggestionsViewType[],
	count: number,
) =>
	(await RecentSuggestionsCache.getAll(viewTypes, count)).flatMap(
		(search) => mapRecentSearchToSuggestion(search) ?? [],
	);

export type SearchRow = SuggestionProps<PickedSearch>;

/**
 * Taken off the object, so both functions run without `DateFormatter` as their `this`.
 */
const { suggestionsFormat, carsSuggestionsFormat } = DateFormatter;

/** A search of the past; null for a car search that the present car site can't take. */
function mapRecentSearchToSuggestion(search: RecentSearchRecord): SearchRow | null {
	// The kind is recognised by a field of the record, not by a tag. Cars are the fallback, so a
	// new kind of record needs its own check above that return.
	if ('fromAirportCode' in search) return flightRow(search);
	if ('destination_city' in search) return hotelRow(search);
	return carRow(search);
}

function flightRow(search: RecentSearchRecord<RecentFlightSearch>): SearchRow {
	const { fromAirportCode, toAirportCode, fromRegionName, toRegionName } = search;
	// One region name is enough to switch both ends to region names. From JFK to a region
	// "Florida", `from` is then empty and the title falls back to the code JFK, while the codes on
	// the right are left out.
	const isBetweenAirports = !fromRegionName && !toRegionName;
	const [from, to] = isBetweenAirports
		? [search.fromAirportCity, search.toAirportCity]
		: [fromRegionName, toRegionName];
	// `||` rather than `??` lets an empty city or region name fall back to the airport code too.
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
	// Car searches are stored in two shapes, told apart by the slug field. A record gives a row
	// when its shape matches the switch: with the switch on, one that has `pickup_city` instead of
	// a slug returns null.
	const isForOwnResults = 'initialPickupCitySlug' in search;
	if (isForOwnResults !== Config.getBooleanValue('isNewCarsIntegrationEnabled')) return null;
	// `as const` keeps the type as the literal 'car', which the row type needs once this is spread
	// into the results below.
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

/** Two names share the line without their countries. */
const carTitle = (pickup: string, dropoff: string) =>
	pickup === dropoff
		? pickup
		: join(
				[pickup, dropoff].map((name) => name.split(',')[0]),
				' - ',
			);

/**
 * Drops the hyphens of the date and leaves the time as it is: "2030-05-02" and "09:30" give
 * "20300502T09:30".
 */
const carTime = (date: string, time: string) => `${date.replaceAll('-', '')}T${time}`;

/**
 * Stays undefined for a record without passengers, so the row has no guest count instead of a
 * zero.
 */
const countOf = (passengers?: PassengerCounts) =>
	passengers && Passengers.getTotalPassengersNumber(passengers);

export const mapAlertToSuggestion = (alert: FlightSearchAlert): SearchRow => ({
	type: 'favorite',
	meta: alert,
	key: String(alert.id),
	title: `${alert.src_city || alert.src} - ${alert.dst_city || alert.dst}`,
	desc: suggestionsFormat(alert.depart_date, alert.return_date),
});

/** A room for tonight where the user is; null where there are no hotels. */
export function mapAirportToSuggestedHotelSuggestion(airport: AirportInfo): SearchRow | null {
	// The name is cleaned once and used for both the title and `meta`, so a search started from
	// the row shows the same city.
	const city = mapAirportToHotelCity(airport);
	if (!city) return null;
	const name = replaceWindows1252(city.city);
	return {
		type: 'nearest',
		meta: { ID: city.objectID, destination_city: name, suggestionCoords: city._geoloc },
		key: city.objectID,
		title: name,
		desc: LocalizedStrings.search.suggestedHotelTonight,
	};
}
