import { useQuery } from '@tanstack/react-query';
import { useMemo, useState } from 'react';
import type { CarSearchParams } from '@/core/searches/CarSearchParams';
import { useRefresh } from '@/ui/screen/useRefresh';
import { carSearchQuery } from '../../data/carSearchQuery';
import type { FoundCars } from '../../model/CarOffer';
import {
	type CarFilters,
	filterCars,
	initialFilters,
	offerOptions,
	resetFilters,
} from '../../model/results/CarFilters';

const nothing: FoundCars = { cars: [], vehicleTypes: [] };

/** What a search has found, and what the filters leave of it. */
export function useCarResults(search: CarSearchParams) {
	const { data: found = nothing, error, isFetching, refetch } = useQuery(carSearchQuery(search));
	const { isRefreshing, refresh } = useRefresh(refetch);
	const { filters, ...changes } = useFilters(found);
	const { cars } = found;
	return {
		found,
		filters,
		...changes,
		shown: useMemo(() => filterCars(cars, filters), [cars, filters]),
		/** The last request has failed, and there is nothing from an earlier one. */
		isFailed: error !== null && cars.length === 0,
		// Whoever pulls at the list keeps it.
		isLoading: isFetching && !(isRefreshing && cars.length > 0),
		isRefreshing,
		refresh,
		retry: refetch,
	};
}

/** The choices of the user. What a new search offers joins them, and what it lacks is forgotten. */
function useFilters(found: FoundCars) {
	// `offered`: the cars that the filters were chosen for. A sheet may still be open when others arrive.
	const [state, setState] = useState({ offered: nothing, filters: initialFilters });
	if (found !== state.offered && found.cars.length > 0) {
		setState({ offered: found, filters: offerOptions(state.filters, found) });
	}
	const change = (filters: CarFilters) => setState({ ...state, filters });
	return {
		filters: state.filters,
		changeFilters: change,
		resetFilters: () => change(resetFilters(state.filters)),
	};
}
