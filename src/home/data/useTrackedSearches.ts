import { useQuery, useQueryClient } from '@tanstack/react-query';
import { useTopic } from '@/contexts/useTopic';
import { EVENTS_SEARCH_TRACKED } from '@/core/constants/topics';
import { LocalDataStorage } from '@/core/storage/LocalDataStorage';
import { User } from '@/core/user/User';
import type { SectionSettings } from '../model/dashboard/SectionSettings';

/**
 * The enabled price alerts. They load once per user, and update when other screens load or change
 * them. Until the backend answers, and if it doesn't, the stored alerts are shown.
 */
export function useTrackedSearches(query: SectionSettings['queryParams']) {
	const cache = useQueryClient();
	const { data, isError } = useQuery({
		queryKey,
		queryFn: ({ signal }) => User.fetchFlightSearchAlerts({ query, signal }),
		placeholderData: remembered,
		refetchOnWindowFocus: false,
	});
	useTopic(EVENTS_SEARCH_TRACKED, () =>
		cache.setQueryData(queryKey, LocalDataStorage.getFavorites()),
	);
	return isError ? LocalDataStorage.getFavorites() : data;
}

const queryKey = ['trackedSearches'];

function remembered() {
	const alerts = LocalDataStorage.getFavorites();
	return alerts.length > 0 ? alerts : undefined;
}
