import { useQuery } from '@tanstack/react-query';
import type { SuggestionsViewType } from '@/core/constants/SuggestionsViewType';
import { useRefreshOnFocus } from '@/navigation/useRefreshOnFocus';
import { getRecentSuggestions } from '../../model/recentSearches/getRecentSuggestions';

/** The last searches of a kind, read again each time the user comes back to the screen. */
export function useRecentSearches(viewType: SuggestionsViewType, count: number) {
	const { data = [], refetch } = useQuery({
		queryKey: ['recentSearches', viewType, count],
		queryFn: () => getRecentSuggestions([viewType], count),
		// The device itself answers.
		networkMode: 'always',
	});
	useRefreshOnFocus(refetch);
	return data;
}
