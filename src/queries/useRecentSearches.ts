import { useQuery } from '@tanstack/react-query';
import { useEffect } from 'react';
import { subscribe, unsubscribe } from '@/core/bus/bus';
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
	useEffect(() => {
		const subscription = subscribe(EVENTS_RECENT_SEARCH, () => refetch());
		return () => unsubscribe(subscription);
	}, [refetch]);
	return data;
}
