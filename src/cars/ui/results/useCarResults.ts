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

/** The results of a search, and the cars that pass the filters. */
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
		/** Why the last request has failed, when there are no earlier results. */
		failure: cars.length === 0 ? error : null,
		// While the same search runs again, its list stays visible.
		isLoading: isFetching && cars.length === 0,
		isRefreshing,
		refresh,
		retry: refetch,
	};
}

/** The user's filters. A new search adds its options and removes those that no longer exist. */
function useFilters(found: FoundCars) {
	// `offered` are the cars that the options came from. New ones may arrive while a sheet is open.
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
