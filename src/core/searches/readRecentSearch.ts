/*
 * Turns stored text back into a search with its passengers rebuilt, and finds the day on which a
 * search begins. A record without such a day counts as no search.
 */
import { Config } from '@/core/config/Config';
import { Passengers } from '@/core/passengers/Passengers';
import type { RecentSearchRecord } from './RecentSearch';

/** A stored search; undefined for what is none. */
export function readRecentSearch(text: string | null): RecentSearchRecord | undefined {
	try {
		const record = JSON.parse(text ?? '');
		// A parsed `null` ends as undefined too: `in` throws on it, and the catch takes over.
		if (!firstDay(record)) return undefined;
		const withInfants = Config.getBooleanValue('isInfantsSupportEnabled');
		return record.passengers
			? { ...record, passengers: Passengers.from(record.passengers, withInfants) }
			: record;
	} catch {
		return undefined;
	}
}

/** "YYYY-MM-DD" */
export function firstDay(search: RecentSearchRecord): string | undefined {
	if ('checkin_date' in search) return search.checkin_date;
	if ('fromDate' in search) return search.fromDate;
	if ('initialPickupDate' in search) return search.initialPickupDate;
	// 20300314T10:00 becomes 2030-03-14; text of another form stays as it is.
	return search.pickup_date?.replace(/^(\d{4})(\d\d)(\d\d).*/, '$1-$2-$3');
}
