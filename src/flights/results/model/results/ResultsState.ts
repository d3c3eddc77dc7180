import { Config } from '@/core/config/Config';
import type { FlightSearch } from '@/core/searches/FlightSearch';
import type { Direction } from '@/core/trip/Direction';
import type { FlightItinerary, FlightSearchResponse } from '@/core/trip/FlightSearchResponse';
import type { Trip } from '@/core/trip/Trip';
import { areModified } from '../filters/filterKeys';
import type { ResultsFilters } from '../filters/ResultsFilters';

/** Everything that the results screen knows of the search on show. */
export interface ResultsState extends ResultsFilters {
	search: FlightSearch;
	/** The latest reply with departures. It also has the returns that are sold alone. */
	reply?: FlightSearchResponse;
	departures: readonly Trip[];
	/** The departures at the prices that hold with the filters, once the backend has said them. */
	repriced?: readonly Trip[];
	/** How often the user has changed the filters. Options added by replies don't count. */
	filterChanges: number;
	/** What passes the filters, in the chosen order. */
	shownDepartures: readonly Trip[];
	/** The chosen one: its returns are on show then. */
	departure?: Trip;
	returns: readonly Trip[];
	shownReturns: readonly Trip[];
	/** The chosen departure with what each return costs on one ticket with it. */
	roundTrips?: FlightItinerary;
	/** On tablets, the flight whose details stand beside the list. */
	selectedFlight?: string;
	/** What the user sees of the search: a cover at first, later a line that more is coming. */
	activity?: 'loading' | 'polling';
	error?: Error;
	/** The search before this one left from elsewhere or went elsewhere: its airports mean nothing here. */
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
	// It begins at once: until then nobody may read that there are no flights.
	activity: 'loading',
});

export const shownDirection = ({ departure }: Pick<ResultsState, 'departure'>): Direction =>
	departure ? 'returning' : 'departing';

/** The list on show, and the options of its filters. */
export const shownTrips = ({ departure, shownDepartures, shownReturns }: ResultsState) =>
	departure ? shownReturns : shownDepartures;
export const foundTrips = ({ departure, departures, returns }: ResultsState) =>
	departure ? returns : departures;

export const hasModifiedFilters = ({ filters, departure }: ResultsState) =>
	areModified(filters, departure === undefined);

/** What the list on show has for the user. Trips that only the filters hide are no reason to wait. */
export function listContent(state: ResultsState): 'trips' | 'searching' | 'nothing' {
	if (shownTrips(state).length > 0) return 'trips';
	return state.activity && foundTrips(state).length === 0 ? 'searching' : 'nothing';
}

/** A departure of a round trip costs what its cheapest return costs: with filters that is another one. */
export const needsPrices = (state: ResultsState) =>
	state.search.returnDate !== undefined &&
	state.departure === undefined &&
	hasModifiedFilters(state) &&
	Config.getBooleanValue('isFlightBackendFiltersEnabled');

/** US cents; what an alert or a prediction starts from when there is no trip to go by. */
const WITHOUT_TRIPS = 20_000;

export const lowestPrice = (trips: readonly Trip[]) =>
	trips.length === 0
		? WITHOUT_TRIPS
		: trips.reduce((lowest, trip) => Math.min(lowest, trip.getCost()), Number.POSITIVE_INFINITY);
