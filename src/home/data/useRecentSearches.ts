import { useQuery } from '@tanstack/react-query';
import { useEffect } from 'react';
import { subscribe, unsubscribe } from '@/core/bus/bus';
import { SuggestionsViewType } from '@/core/constants/SuggestionsViewType';
import { EVENTS_RECENT_SEARCH } from '@/core/constants/topics';
import { getRecentSuggestions } from '@/search/model/recentSearches/searchRows';

const { FLIGHTS, HOTELS, CARS } = SuggestionsViewType;
const allKinds = [FLIGHTS, HOTELS, CARS];

/** The last searches that can still be made, read anew after each search and at each return to the app. */
export function useRecentSearches(count: number) {
	const { data = [], refetch } = useQuery({
		queryKey: ['recentSearches', allKinds, count],
		queryFn: () => getRecentSuggestions(allKinds, count),
		// The device itself answers.
		networkMode: 'always',
	});
	useEffect(() => {
		const subscription = subscribe(EVENTS_RECENT_SEARCH, () => refetch());
		return () => unsubscribe(subscription);
	}, [refetch]);
	return data;
}
