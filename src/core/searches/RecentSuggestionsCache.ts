import { publish } from '@/core/bus/bus';
import type { SuggestionsViewType } from '@/core/constants/SuggestionsViewType';
import { EVENTS_RECENT_SEARCH } from '@/core/constants/topics';
import { DateFormatter } from '@/core/dates/DateFormatter';
import { asyncStore } from '@/platform/asyncStore';
import { isAnywhere } from '../places/FlightSuggestion';
import type { RecentFlightSearch, RecentSearch, RecentSearchRecord } from './RecentSearch';
import { firstDay, readRecentSearch } from './readRecentSearch';
import { cacheKey, keyPrefix } from './searchKey';

/** Remembers a search that was started and gives its key; one without its places is not kept. */
function add(search: RecentSearch): string | undefined {
	if (!isComplete(search)) return undefined;
	const key = cacheKey(search);
	const record = { ...search, addingTime: new Date().toISOString(), key };
	// Whoever hears of it may read at once: the store works through its steps in their order.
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

/** Replaces whole fields of a stored flight search, which keeps its place in the order. */
async function update(key: string, fields: Partial<RecentFlightSearch>): Promise<void> {
	const stored = await asyncStore.getItem(key);
	if (stored === null) throw new Error(`Item not found for key: ${key}`);
	await asyncStore.setItem(key, JSON.stringify({ ...JSON.parse(stored), ...fields }));
	publish(EVENTS_RECENT_SEARCH);
}

/** The searches of these kinds that can still be made, the last started first. Never fails. */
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
