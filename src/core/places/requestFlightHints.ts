/*
 * Asks the backend for places that match a text and returns them all in the newer form, in the
 * order received.
 */
import { Router } from '@/core/backend/Router';
import { Config } from '@/core/config/Config';
import type { FlightSuggestion, FlightSuggestionV1 } from './FlightSuggestion';
import {
	isNewFlightSuggestionFormat,
	mapFlightSuggestionV1ToSuggestion,
} from './mapFlightSuggestionV1ToSuggestion';

type Reply = { hints: (FlightSuggestion | FlightSuggestionV1)[] | null };

/** Airports, cities and, where they can be searched for, regions that match a text; the best first. */
export async function requestFlightHints(
	term: string,
	signal?: AbortSignal,
	limit?: number,
): Promise<FlightSuggestion[]> {
	const version = Config.getBooleanValue('isRegionSearchEnabled') ? 2 : undefined;
	const { success, hints } = await Router.requestJSON<Reply>(
		'FLIGHT_SUGGESTIONS',
		{ term, limit, version },
		signal,
	);
	// Only an explicit false counts as failure; null hints also give an empty list.
	if (success === false || !hints) return [];
	// Each hint is checked by itself, so a reply may mix both forms.
	return hints.map((hint) =>
		isNewFlightSuggestionFormat(hint) ? hint : mapFlightSuggestionV1ToSuggestion(hint),
	);
}
