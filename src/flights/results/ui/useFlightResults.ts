import { useEffect, useState } from 'react';
import { NotificationHelper } from '@/core/notifications/NotificationHelper';
import { useAppNavigation } from '@/navigation/navigation';
import { useSearchAgainOnline } from '@/queries/useSearchAgainOnline';
import { FlightResults } from '../data/FlightResults';
import { searchOf } from '../model/searchOf';
import type { FlightSearchParams } from '../routes';

/** The results of the route's search, for as long as the screen is open. */
export function useFlightResults(route: FlightSearchParams): FlightResults {
	const navigation = useAppNavigation();
	const [results] = useState(() => new FlightResults(searchOf(route), route.filters ?? undefined));

	useEffect(() => {
		results.open();
		NotificationHelper.askForPushPermission('open_flights');
		return () => results.close();
	}, [results]);

	useSearchAgainOnline(results);

	// The route says what is on show, for whoever opens it again.
	useEffect(
		() =>
			results.store.subscribe(({ search, filters }, before) => {
				if (search !== before.search) navigation.setParams({ ...search, filters });
			}),
		[results, navigation],
	);

	// A price alert or a link has opened these results with a search of its own.
	useEffect(() => {
		if (!route.needsUpdate) return;
		navigation.setParams({ needsUpdate: undefined });
		results.show(searchOf(route, results.state.search), route.filters ?? undefined);
	}, [route, results, navigation]);

	return results;
}
