import type { FlightSuggestion } from '@/core/places/FlightSuggestion';
import { updateSuggestionIfNeeded } from '@/core/places/placeHints';
import type { FlightSearch } from '../model/search/FlightSearch';

/** A link names its places by code or slug alone: this gives them their names. */
export async function completePlaces(
	search: FlightSearch,
	signal: AbortSignal,
): Promise<FlightSearch> {
	const [from, to] = await Promise.all([
		complete(search.from, signal),
		complete(search.to, signal),
	]);
	return from === search.from && to === search.to ? search : { ...search, from, to };
}

const complete = async (place: FlightSuggestion, signal: AbortSignal) =>
	(await updateSuggestionIfNeeded(place, signal).catch(() => null)) ?? place;
