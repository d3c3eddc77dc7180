import { useFocusEffect } from '@react-navigation/native';
import { useQuery } from '@tanstack/react-query';
import { useCallback } from 'react';
import type { SuggestionsViewType } from '@/core/constants/SuggestionsViewType';
import { getRecentSuggestions } from '../model/recentSearches/searchRows';

/** The last searches of a kind, read again each time the screen is shown: it is drawn long before. */
export function useRecentSearches(viewType: SuggestionsViewType, count: number) {
	const { data = [], refetch } = useQuery({
		queryKey: ['recentSearches', viewType, count],
		queryFn: () => getRecentSuggestions([viewType], count),
		// The device itself answers.
		networkMode: 'always',
	});
	useFocusEffect(
		useCallback(() => {
			refetch();
		}, [refetch]),
	);
	return data;
}
