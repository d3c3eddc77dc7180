import type { FlightSuggestion } from '@/core/places/FlightSuggestion';
import { LocalDataStorage } from '@/core/storage/LocalDataStorage';

type AirportSearch = (
	term: string,
	signal: AbortSignal | undefined,
	limit: number,
) => Promise<FlightSuggestion[]>;

/**
 * The user's home airport as a place. Calls `search` only if the stored place is a different
 * airport.
 */
export async function getHomeAirport(search: AirportSearch): Promise<FlightSuggestion | undefined> {
	const code = LocalDataStorage.getUserPreferences()?.airport;
	if (!code) return undefined;
	const stored = LocalDataStorage.getHomeAirport();
	if (stored?.code === code) return stored;
	const found = (await search(code, undefined, 1)).find((airport) => airport.code === code);
	if (found) LocalDataStorage.setHomeAirport(found);
	return found;
}
