import { publish } from '@/core/bus/bus';
import { Config } from '@/core/config/Config';
import { SuggestionsViewType } from '@/core/constants/SuggestionsViewType';
import { EVENTS_RECENT_SEARCH } from '@/core/constants/topics';
import { DateFormatter } from '@/core/dates/DateFormatter';
import {
	DEFAULT_NUMBER_OF_HOTELS_ADULTS,
	type PassengerCounts,
	Passengers,
} from '@/core/passengers/Passengers';
import { asyncStore } from '@/platform/storage/asyncStore';
import { isAnywhere } from '../places/FlightSuggestion';
import type {
	RecentCarSearch,
	RecentFlightSearch,
	RecentHotelSearch,
	RecentSearch,
	RecentSearchRecord,
} from './RecentSearch';

/** Stores a started search and returns its key. A search without its places isn't stored. */
function add(search: RecentSearch): string | undefined {
	if (!isComplete(search)) return undefined;
	const key = cacheKey(search);
	const record = { ...search, addingTime: new Date().toISOString(), key };
	// Not awaited: the store runs its operations in order, so handlers of the event already read the
	// new search.
	asyncStore.setItem(key, JSON.stringify(record)).catch(() => {});
	publish(EVENTS_RECENT_SEARCH);
	return key;
}

function isComplete(search: RecentSearch): boolean {
	if ('fromAirportCode' in search) {
		const { fromAirportCode, toAirportCode } = search;
		const goesAnywhere = isAnywhere({ code: toAirportCode, _slug: toAirportCode });
		return !!fromAirportCode && !!toAirportCode && !goesAnywhere;
	}
	return !('destination_city' in search) || !!search.destination_city;
}

/** Replaces fields of a stored flight search without changing its position in the list. */
async function update(key: string, fields: Partial<RecentFlightSearch>): Promise<void> {
	const stored = await asyncStore.getItem(key);
	if (stored === null) throw new Error(`Item not found for key: ${key}`);
	await asyncStore.setItem(key, JSON.stringify({ ...JSON.parse(stored), ...fields }));
	publish(EVENTS_RECENT_SEARCH);
}

/** Stored searches of these kinds whose dates haven't passed, latest first. Never throws. */
async function getAll(
	viewTypes: readonly SuggestionsViewType[],
	limit = 5,
): Promise<RecentSearchRecord[]> {
	try {
		const prefixes = viewTypes.map(keyPrefix);
		const keys = await asyncStore.getAllKeys();
		const wanted = keys.filter((key) => prefixes.some((prefix) => key.startsWith(prefix)));
		const today = DateFormatter.dateNowApiFormat();
		return (await asyncStore.multiGet(wanted))
			.flatMap(([, text]) => readRecentSearch(text) ?? [])
			.filter((search) => (firstDay(search) ?? '') >= today)
			.sort((a, b) => (a.addingTime < b.addingTime ? 1 : -1))
			.slice(0, limit);
	} catch {
		return [];
	}
}

/** The searches that were started on this device. */
export const RecentSuggestionsCache = { add, update, getAll, cacheKey };

/** For hotel searches that were stored without guests. */
const usualHotelGuests = { adults: DEFAULT_NUMBER_OF_HOTELS_ADULTS };

/** Parses a stored search; undefined if it isn't one. */
function readRecentSearch(text: string | null): RecentSearchRecord | undefined {
	try {
		const record = JSON.parse(text ?? '');
		if (!firstDay(record)) return undefined;
		const withInfants = Config.getBooleanValue('isInfantsSupportEnabled');
		const passengers = record.passengers ?? ('destination_city' in record && usualHotelGuests);
		return passengers
			? { ...record, passengers: Passengers.from(passengers, withInfants) }
			: record;
	} catch {
		return undefined;
	}
}

/** "YYYY-MM-DD" */
function firstDay(search: RecentSearchRecord): string | undefined {
	if ('checkin_date' in search) return search.checkin_date;
	if ('fromDate' in search) return search.fromDate;
	if ('initialPickupDate' in search) return search.initialPickupDate;
	return search.pickup_date?.replace(/^(\d{4})(\d\d)(\d\d).*/, '$1-$2-$3');
}

type FlightFacts = Pick<
	RecentFlightSearch,
	'fromAirportCode' | 'toAirportCode' | 'fromDate' | 'toDate'
>;

const keyPrefix = (viewType: SuggestionsViewType) => `${viewType}__`;

/**
 * Storage key of a search. A repeated search has the same key and replaces the earlier one, so the
 * key of a flight search has no passengers or fare class.
 */
function cacheKey(search: FlightFacts | RecentHotelSearch | RecentCarSearch): string {
	if ('fromAirportCode' in search) {
		const { fromAirportCode, toAirportCode, fromDate, toDate } = search;
		return keyOf(SuggestionsViewType.FLIGHTS, fromAirportCode, toAirportCode, fromDate, toDate);
	}
	if ('destination_city' in search) {
		const { destination_city, checkin_date, checkout_date, rooms, passengers } = search;
		return keyOf(
			SuggestionsViewType.HOTELS,
			destination_city,
			checkin_date,
			checkout_date,
			rooms,
			textOf(passengers),
		);
	}
	return keyOf(SuggestionsViewType.CARS, uniqu(search));
}

/** All fields of a car search. */
const uniqu = (search: RecentCarSearch) =>
	Object.entries(search)
		.sort(([name], [other]) => (name < other ? -1 : 1))
		.map(([, value]) => value ?? '')
		.join('-');

const keyOf = (viewType: SuggestionsViewType, ...facts: (string | number | null | undefined)[]) =>
	keyPrefix(viewType) + facts.join('');

const textOf = ({ adults, children, infantsLap, infantsSeat }: PassengerCounts) =>
	String(new Passengers(adults, children, infantsLap, infantsSeat));
