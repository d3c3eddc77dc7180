import { Config } from '@/core/config/Config';
import type { FlightSuggestion } from './FlightSuggestion';
import { isFlightSuggestionGeneratedFromCodeOrSlug } from './isFlightSuggestionGeneratedFromCodeOrSlug';
import { isSuggestionAnAirport } from './isSuggestionAnAirport';
import { requestFlightHints } from './requestFlightHints';

/** The place with exactly this code or slug, if the backend knows it. */
export async function getSuggestionDetails(
	slug: string,
	signal?: AbortSignal,
): Promise<FlightSuggestion | null> {
	if (!Config.getBooleanValue('isRegionSearchEnabled')) return null;
	const [best] = await requestFlightHints(slug, signal, 1);
	return best?._slug === slug ? best : null;
}

/** The full place for a region of which only the slug is known. An airport's code says enough. */
export const updateSuggestionIfNeeded = async (place: FlightSuggestion, signal?: AbortSignal) =>
	isSuggestionAnAirport(place) || !isFlightSuggestionGeneratedFromCodeOrSlug(place)
		? null
		: getSuggestionDetails(place._slug, signal);
