import { Config } from '@/core/config/Config';
import type { FlightSearch } from '@/core/searches/FlightSearch';
import type { Direction } from '@/core/trip/Direction';
import type { FlightItinerary, FlightSearchResponse } from '@/core/trip/FlightSearchResponse';
import type { Trip } from '@/core/trip/Trip';
import { areModified } from '../filters/filterKeys';
import type { ResultsFilters } from '../filters/ResultsFilters';

/** The state of the results screen. */
export interface ResultsState extends ResultsFilters {
	search: FlightSearch;
	/** The latest reply with departures. It also contains the returns that are sold alone. */
	reply?: FlightSearchResponse;
	departures: readonly Trip[];
	/** The departures with their prices for the current filters, once loaded. */
	repriced?: readonly Trip[];
	/** How often the user has changed the filters. Options added by replies don't count. */
	filterChanges: number;
	/**
	 * The user has changed the filters that the search came with. A new order doesn't count. False again
	 * when a choice ends because it would hide all trips: what remains isn't what the user has chosen.
	 */
	hasChosenFilters?: boolean;
	/** The departures that pass the filters, sorted. */
	shownDepartures: readonly Trip[];
	/** The chosen departure. While it is set, its returns are shown. */
	departure?: Trip;
	returns: readonly Trip[];
	shownReturns: readonly Trip[];
	/** The chosen departure with the round-trip price of each return. */
	roundTrips?: FlightItinerary;
	/** On tablets, the flight whose details are shown beside the list. */
	selectedFlight?: string;
	/** A full-screen loading state, or a progress line while more trips load. */
	activity?: 'loading' | 'polling';
	/** More trips may come, even if the backend wants no progress line for them. */
	isSearching: boolean;
	/** The search has failed. */
	error?: Error;
	/** The request for prices has failed, so the departures show those without filters. */
	pricesError?: Error;
	/** The previous search had another route, so its airport filters don't apply. */
	hasNewAirports?: boolean;
}

export const newResults = (search: FlightSearch, kept: ResultsFilters): ResultsState => ({
	...kept,
	search,
	filterChanges: 0,
	departures: [],
	shownDepartures: [],
	returns: [],
	shownReturns: [],
	// Loading starts at once, so that "no flights" never flashes up first.
	activity: 'loading',
	isSearching: true,
});

export const shownDirection = ({ departure }: Pick<ResultsState, 'departure'>): Direction =>
	departure ? 'returning' : 'departing';

/** The listed trips, after the filters. */
export const shownTrips = ({ departure, shownDepartures, shownReturns }: ResultsState) =>
	departure ? shownReturns : shownDepartures;
export const foundTrips = ({ departure, departures, returns }: ResultsState) =>
	departure ? returns : departures;

export const hasModifiedFilters = ({ filters, departure }: ResultsState) =>
	areModified(filters, departure === undefined);

/** What the list shows. Trips that pass the filters may still come while more are loading. */
export function listContent(state: ResultsState): 'trips' | 'searching' | 'failed' | 'nothing' {
	if (shownTrips(state).length > 0) return 'trips';
	if (state.isSearching) return 'searching';
	return state.error ? 'failed' : 'nothing';
}

/** A departure is priced with its cheapest return, which the filters may hide. */
export const needsPrices = (state: ResultsState) =>
	state.search.returnDate !== undefined &&
	state.departure === undefined &&
	hasModifiedFilters(state) &&
	Config.getBooleanValue('isFlightBackendFiltersEnabled');

/** US cents: the price for alerts and predictions when there are no trips. */
const WITHOUT_TRIPS = 20_000;

export const lowestPrice = (trips: readonly Trip[]) =>
	trips.length === 0
		? WITHOUT_TRIPS
		: trips.reduce((lowest, trip) => Math.min(lowest, trip.getCost()), Number.POSITIVE_INFINITY);
