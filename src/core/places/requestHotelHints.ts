import { Router } from '@/core/backend/Router';
import type { HotelSuggestion } from './HotelSuggestion';

type Reply = { results: HotelSuggestion[] | null };

/** Cities whose hotels can be searched for: the map needs to know where they lie. */
export async function requestHotelHints(term: string, signal?: AbortSignal, limit?: number) {
	const cities = await requestCities(term, signal, limit);
	return cities.filter(({ _geoloc }) => _geoloc);
}

/** Cities for the partner's car site, which only needs their names. */
export const requestAutosuggest = (term: string, signal?: AbortSignal) =>
	requestCities(term, signal);

async function requestCities(term: string, signal?: AbortSignal, limit?: number) {
	const { results } = await Router.requestJSON<Reply>('HOTEL_SUGGESTIONS', { term, limit }, signal);
	return results ?? [];
}
