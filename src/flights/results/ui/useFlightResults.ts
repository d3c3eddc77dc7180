import { useEffect, useState } from 'react';
import { NotificationHelper } from '@/core/notifications/NotificationHelper';
import { useAppNavigation } from '@/navigation/navigation';
import { useDateRenewal } from '@/navigation/useDateRenewal';
import { useSearchAgainOnline } from '@/queries/useSearchAgainOnline';
import { FlightResults } from '../data/FlightResults';
import { departureFilters } from '../model/results/changeFilters';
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

	// Begins again at the departures. The trip of a link belongs to the day that has passed.
	useDateRenewal(() => {
		const { search } = results.state;
		const current = searchOf(search);
		if (current.departureDate === search.departureDate) return;
		navigation.setParams({ pendingTrip: undefined });
		results.replace(current, departureFilters(results.state));
	});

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
		results.show(searchOf(route, results.state.search), route.filters ?? undefined);
		navigation.setParams({ ...results.state.search, needsUpdate: undefined });
	}, [route, results, navigation]);

	return results;
}
