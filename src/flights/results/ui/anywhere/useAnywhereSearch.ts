import { hashKey } from '@tanstack/react-query';
import isEqual from 'fast-deep-equal';
import { useEffect, useState } from 'react';
import { AnalyticsHelper } from '@/core/analytics/AnalyticsHelper';
import { hasMaps } from '@/core/maps/hasMaps';
import type { MapArea } from '@/core/maps/MapHelpers';
import { type FlightSuggestion, wildcardFlightSuggestion } from '@/core/places/FlightSuggestion';
import { currentLocationFlightSuggestion } from '@/core/places/makeFlightSuggestion';
import type { FlightSearchDraft } from '@/core/searches/FlightSearch';
import type { FlightFilterSet } from '@/core/trip/FlightFilterSet';
import { useAppNavigation } from '@/navigation/navigation';
import { useDateRenewal } from '@/navigation/useDateRenewal';
import { useWildcardTrips } from '../../data/anywhere/useWildcardTrips';
import { fallbackOrigin, useCompletePlace, useLocatedPlace } from '../../data/searchedPlaces';
import { type Destination, latestByCity } from '../../model/anywhere/Destination';
import { wildcardRequest } from '../../model/anywhere/wildcardRequest';
import { getActiveFilters } from '../../model/filters/getActiveFilters';
import { journeyOf } from '../../model/searchOf';
import type { WildcardFlightsParams } from '../../routes';

/** The search from the route's parameters and the choices on the screen, with its results. */
export function useAnywhereSearch(route: WildcardFlightsParams) {
	const navigation = useAppNavigation();
	const source = useLocatedPlace(route.srcSuggestion ?? currentLocationFlightSuggestion);
	// Once the location is known, the search keeps its origin, also if the traveller moves on.
	useEffect(() => {
		if (!source || source === fallbackOrigin || source === route.srcSuggestion) return;
		navigation.setParams({ srcSuggestion: source });
	}, [source, route.srcSuggestion, navigation]);
	const [isMap, setIsMap] = useState(hasMaps());
	const [isMapReady, setMapReady] = useState(false);
	const [area, setArea] = useState<MapArea>();
	const [filters, setFilters] = useState<FlightFilterSet>();

	const journey = journeyOf(route);
	useDateRenewal(() => {
		const { departureDate, returnDate } = journeyOf(route);
		if (departureDate !== route.departureDate) navigation.setParams({ departureDate, returnDate });
	});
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
		/** The same filters again change nothing, so the list stays where it is. */
		setFilters: (chosen: FlightFilterSet | undefined) =>
			setFilters((held) => (isEqual(chosen, held) ? held : chosen)),
	};
}

const none: readonly Destination[] = [];

/** All results of a search so far, from every area that the map has shown. */
function useGatheredTrips(searchKey: string, found: readonly Destination[] = none) {
	const [gathered, setGathered] = useState({ searchKey, found: none, trips: none });
	const isSameSearch = gathered.searchKey === searchKey;
	if (!isSameSearch || (found.length > 0 && found !== gathered.found)) {
		const before = isSameSearch ? gathered.trips : none;
		setGathered({ searchKey, found, trips: latestByCity([...before, ...found]) });
	}
	return gathered.trips;
}

/** Opens the flights to one destination. */
export function useOpenFlights(search: FlightSearchDraft) {
	const { srcSuggestion } = search;
	const navigation = useAppNavigation();
	return (dstSuggestion: FlightSuggestion, { price: _price, ...filters }: FlightFilterSet = {}) => {
		if (!srcSuggestion) return;
		navigation.navigate('Flights', {
			...search,
			srcSuggestion,
			dstSuggestion,
			// The results of one route have no price filter, so it couldn't be removed there.
			filters: getActiveFilters(filters),
			previousScreen: 'WildcardFlights',
		});
	};
}

export const didTap = (name: string, params?: { value: string }) =>
	AnalyticsHelper.addTapButtonEvent(name, 'WildcardFlights', params);
