import { useQuery } from '@tanstack/react-query';
import { useTopic } from '@/contexts/useTopic';
import type { SuggestionsViewType } from '@/core/constants/SuggestionsViewType';
import { EVENTS_RECENT_SEARCH } from '@/core/constants/topics';
import { getRecentSuggestions } from '@/core/searches/searchRows';

/**
 * The last searches that can still be repeated. Updated after each search and at each return to the
 * app.
 */
export function useRecentSearches(viewTypes: readonly SuggestionsViewType[], count: number) {
	const { data = [], refetch } = useQuery({
		queryKey: ['recentSearches', viewTypes, count],
		queryFn: () => getRecentSuggestions(viewTypes, count),
	});
	useTopic(EVENTS_RECENT_SEARCH, () => refetch());
	return data;
}
