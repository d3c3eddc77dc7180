import { useQuery } from '@tanstack/react-query';
import { requestCarPlaces, requestFlightHints, requestHotelHints } from '@/core/places/placeHints';
import {
	mapCarHintToSuggestion,
	mapFlightHintToSuggestion,
	mapHotelHintToSuggestion,
	type PlaceRow,
} from '../model/places/placeList';
import type { SuggestionDirection } from '../routes';

/** The places that match the typed text. Keeps the last ones while the user continues typing. */
export const useSuggestionsHints = (term: string, direction: SuggestionDirection) =>
	useQuery({
		queryKey: ['locationSuggestions', direction, term],
		queryFn: ({ signal }) => requestHints(term, direction, signal),
		enabled: term.trim() !== '',
		placeholderData: (rows: PlaceRow[] | undefined, last) =>
			isContinued(last?.queryKey[2] ?? '', term) ? rows : undefined,
		meta: { reportAs: 'LocationSuggestions fetchObjects' },
	});

/** Places for other texts must not show, even for a moment: Miami doesn't match "rome". */
const isContinued = (last: string, term: string) => term.startsWith(last) || last.startsWith(term);

async function requestHints(
	term: string,
	direction: SuggestionDirection,
	signal: AbortSignal,
): Promise<PlaceRow[]> {
	switch (direction) {
		case 'hotel':
			return (await requestHotelHints(term, signal)).map(mapHotelHintToSuggestion);
		case 'carsSource':
		case 'carsDestination':
			return (await requestCarPlaces(term, signal)).map(mapCarHintToSuggestion);
		default:
			return (await requestFlightHints(term, signal)).map(mapFlightHintToSuggestion);
	}
}
