import { hashKey } from '@tanstack/react-query';
import { useState } from 'react';
import { AnalyticsHelper } from '@/core/analytics/AnalyticsHelper';
import { hasMaps } from '@/core/maps/hasMaps';
import type { MapArea } from '@/core/maps/MapHelpers';
import { type FlightSuggestion, wildcardFlightSuggestion } from '@/core/places/FlightSuggestion';
import { currentLocationFlightSuggestion } from '@/core/places/makeFlightSuggestion';
import type { FlightSearchDraft } from '@/core/searches/FlightSearch';
import type { FlightFilterSet } from '@/core/trip/FlightFilterSet';
import { useAppNavigation } from '@/navigation/navigation';
import { useWildcardTrips } from '../../data/anywhere/useWildcardTrips';
import { useCompletePlace, useLocatedPlace } from '../../data/searchedPlaces';
import { type Destination, latestByCity } from '../../model/anywhere/Destination';
import { wildcardRequest } from '../../model/anywhere/wildcardRequest';
import { getActiveFilters } from '../../model/filters/getActiveFilters';
import { journeyOf } from '../../model/searchOf';
import type { WildcardFlightsParams } from '../../routes';

/** The search that the route and the user's choices on the screen make, with what it finds. */
export function useAnywhereSearch(route: WildcardFlightsParams) {
	const source = useLocatedPlace(route.srcSuggestion ?? currentLocationFlightSuggestion);
	const [isMap, setIsMap] = useState(hasMaps());
	const [isMapReady, setMapReady] = useState(false);
	const [area, setArea] = useState<MapArea>();
	const [filters, setFilters] = useState<FlightFilterSet>();

	const journey = journeyOf(route);
	const search = {
		...journey,
		srcSuggestion: useCompletePlace(source),
		dstSuggestion: wildcardFlightSuggestion,
	};
	const request = source && wildcardRequest({ ...journey, srcSuggestion: source }, filters);
	const searchKey = hashKey([request]);
	const canSearch = !isMap || isMapReady;
	const results = useWildcardTrips(canSearch ? request : undefined, isMap ? area : undefined);

	return {
		search,
		searchKey,
		results,
		gathered: useGatheredTrips(searchKey, results.data),
		isMap,
		setIsMap,
		setMapReady,
		setArea,
		filters,
		setFilters,
	};
}

const none: readonly Destination[] = [];

/** Everything that one search has found so far, wherever the map was moved. */
function useGatheredTrips(searchKey: string, found: readonly Destination[] = none) {
	const [gathered, setGathered] = useState({ searchKey, found: none, trips: none });
	const isSameSearch = gathered.searchKey === searchKey;
	if (!isSameSearch || (found.length > 0 && found !== gathered.found)) {
		const before = isSameSearch ? gathered.trips : none;
		setGathered({ searchKey, found, trips: latestByCity([...before, ...found]) });
	}
	return gathered.trips;
}

/** Opens the flights to one destination of the search. */
export function useOpenFlights(search: FlightSearchDraft) {
	const { srcSuggestion } = search;
	const navigation = useAppNavigation();
	return (dstSuggestion: FlightSuggestion, { price: _price, ...filters }: FlightFilterSet = {}) => {
		if (!srcSuggestion) return;
		navigation.navigate('Flights', {
			...search,
			srcSuggestion,
			dstSuggestion,
			// Flights to one place have no limit of their price, nor a way to take it off again.
			filters: getActiveFilters(filters),
			previousScreen: 'WildcardFlights',
		});
	};
}

export const didTap = (name: string, params?: { value: string }) =>
	AnalyticsHelper.addTapButtonEvent(name, 'WildcardFlights', params);
