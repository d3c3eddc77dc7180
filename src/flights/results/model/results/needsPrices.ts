import { Config } from '@/core/config/Config';
import { hasModifiedFilters, type ResultsState } from './ResultsState';

/** A departure of a round trip costs what its cheapest return costs: with filters that is another one. */
export const needsPrices = (state: ResultsState) =>
	state.search.returnDate !== undefined &&
	state.departure === undefined &&
	hasModifiedFilters(state) &&
	Config.getBooleanValue('isFlightBackendFiltersEnabled');
