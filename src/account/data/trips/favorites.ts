import { useIsFocused } from '@react-navigation/native';
import { queryOptions, useQuery, useQueryClient } from '@tanstack/react-query';
import { useState } from 'react';
import { LocalDataStorage, watchSession } from '@/core/storage/LocalDataStorage';
import type { FlightSearchAlert } from '@/core/user/FlightSearchAlert';
import { User } from '@/core/user/User';
import {
	type AlertChange,
	withAlertChange,
	withoutAlertChange,
} from '../../model/trips/alertChange';
import { useIsChanging, useListChange } from '../useListChange';

const favoritesQuery = queryOptions({
	queryKey: ['FAVORITES_FETCH'],
	async queryFn({ signal }): Promise<readonly FlightSearchAlert[]> {
		const isSameSession = watchSession();
		const alerts = await User.fetchFlightSearchAlerts({ includeDisabled: true, signal });
		return isSameSession() ? alerts : [];
	},
});

/**
 * The price alerts stored on the device. Those in the format of earlier versions can't be shown.
 */
function rememberedAlerts(): readonly FlightSearchAlert[] | undefined {
	const alerts = LocalDataStorage.getFavorites();
	return alerts.length > 0 && alerts.every((alert) => !('when' in alert)) ? alerts : undefined;
}

/** All price alerts. Until they are loaded, returns those stored on the device. */
export function useFavorites() {
	const cache = useQueryClient();
	// Written to the cache, because `initialData` would return for the next user.
	useState(() =>
		cache.setQueryData(favoritesQuery.queryKey, (held) => (held ? undefined : rememberedAlerts()), {
			updatedAt: 0,
		}),
	);
	const isChanging = useIsChanging(favoritesQuery.queryKey);
	// Loads at each focus and after the last pending change. The hidden tab stays mounted.
	return useQuery({ ...favoritesQuery, enabled: useIsFocused() && !isChanging });
}

const requests = {
	enable: (id: number) => User.enableFlightSearchAlert(id, false),
	disable: (id: number) => User.disableFlightSearchAlert(id, false),
	delete: User.deleteFlightSearchAlert,
};

/** Enables, disables and deletes alerts. Rejects if the backend refuses. */
export const useFavoriteMutation = () =>
	useListChange<readonly FlightSearchAlert[], AlertChange>({
		queryKey: favoritesQuery.queryKey,
		mutationKey: favoritesQuery.queryKey,
		async send({ type, id }) {
			if (!(await requests[type](id)))
				throw new Error(`response.success is false; object id: ${id}`);
		},
		apply: withAlertChange,
		undo: withoutAlertChange,
	});
