import { hashKey } from '@tanstack/react-query';
import { useState } from 'react';
import { avoidGMS } from '@/core/device/avoidGMS';
import type { MapArea } from '@/core/maps/MapHelpers';
import { FareClassDefaultForSearch } from '@/core/passengers/FareClass';
import { Passengers } from '@/core/passengers/Passengers';
import { getSuggestionAirportCodeOrSlug } from '@/core/places/FlightSuggestion';
import { currentLocationFlightSuggestion } from '@/core/places/makeFlightSuggestion';
import type { FlightFilterSet } from '@/core/trip/FlightFilterSet';
import { useWildcardTrips } from '../../data/anywhere/useWildcardTrips';
import { useLocatedPlace } from '../../data/searchedPlaces';
import type { AnywhereJourney, AnywhereSearch } from '../../model/anywhere/AnywhereSearch';
import type { WildcardFlightsParams } from '../../model/WildcardFlightsParams';
import { useGatheredTrips } from './useGatheredTrips';

/** The search that the route and the user's choices on the screen make, with what it finds. */
export function useAnywhereSearch(route: WildcardFlightsParams) {
	const source = useLocatedPlace(route.srcSuggestion ?? currentLocationFlightSuggestion);
	const [isMap, setIsMap] = useState(!avoidGMS());
	const [isMapReady, setMapReady] = useState(false);
	const [area, setArea] = useState<MapArea>();
	const [filters, setFilters] = useState<FlightFilterSet>();

	const { price, ...sentFilters } = filters ?? {};
	const journey: AnywhereJourney = {
		departureDate: route.departureDate,
		returnDate: route.returnDate || undefined,
		passengers: route.passengers ?? new Passengers(),
		fareClass: route.fareClass ?? FareClassDefaultForSearch,
	};
	const search: AnywhereSearch | undefined = source && {
		...journey,
		from: getSuggestionAirportCodeOrSlug(source),
		filters: Object.keys(sentFilters).length > 0 ? sentFilters : undefined,
	};
	const searchKey = hashKey([search]);
	const canSearch = !isMap || isMapReady;
	const results = useWildcardTrips(
		canSearch && search ? { ...search, area: isMap ? area : undefined } : undefined,
	);

	return {
		journey,
		source,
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
