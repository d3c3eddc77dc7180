import { useEffect, useState } from 'react';
import { NotificationHelper } from '@/core/notifications/NotificationHelper';
import { useAppNavigation } from '@/navigation/navigation';
import { useSearchAgainOnline } from '@/queries/useSearchAgainOnline';
import { FlightResults } from '../data/FlightResults';
import { searchOf } from '../model/searchOf';
import type { FlightSearchParams } from '../routes';

/** Creates the results for the route's search and closes them with the screen. */
export function useFlightResults(route: FlightSearchParams): FlightResults {
	const navigation = useAppNavigation();
	const [results] = useState(() => new FlightResults(searchOf(route), route.filters ?? undefined));

	useEffect(() => {
		results.open();
		NotificationHelper.askForPushPermission('open_flights');
		return () => results.close();
	}, [results]);

	useSearchAgainOnline(results);

	// Keeps the current search in the route's parameters, so that it is restored with the screen.
	useEffect(
		() =>
			results.store.subscribe(({ search, filters }, before) => {
				if (search !== before.search) navigation.setParams({ ...search, filters });
			}),
		[results, navigation],
	);

	// A price alert or a link has changed the search of this open screen.
	useEffect(() => {
		if (!route.needsUpdate) return;
		navigation.setParams({ needsUpdate: undefined });
		results.show(searchOf(route, results.state.search), route.filters ?? undefined);
	}, [route, results, navigation]);

	return results;
}
