import { hashKey } from '@tanstack/react-query';
import { useState } from 'react';
import { hasMaps } from '@/core/maps/hasMaps';
import type { MapArea } from '@/core/maps/MapHelpers';
import { wildcardFlightSuggestion } from '@/core/places/FlightSuggestion';
import { currentLocationFlightSuggestion } from '@/core/places/makeFlightSuggestion';
import type { FlightFilterSet } from '@/core/trip/FlightFilterSet';
import { useWildcardTrips } from '../../data/anywhere/useWildcardTrips';
import { useCompletePlace, useLocatedPlace } from '../../data/searchedPlaces';
import { wildcardRequest } from '../../model/anywhere/wildcardRequest';
import { journeyOf } from '../../model/searchOf';
import type { WildcardFlightsParams } from '../../routes';
import { useGatheredTrips } from './useGatheredTrips';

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
