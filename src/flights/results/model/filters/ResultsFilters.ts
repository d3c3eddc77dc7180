import type { Choices, FlightFilterSet } from '@/core/trip/FlightFilterSet';
import type { Trip } from '@/core/trip/Trip';
import { addNewTripsDefaults } from './addNewTripsDefaults';
import { getAirlineCodes } from './filterOptions';
import { getActiveFilters } from './getActiveFilters';

/** The filters of the results on screen. Departures and returns share them, but for what is put aside. */
export interface ResultsFilters {
	filters: FlightFilterSet | undefined;
	/** What was chosen for the departures, while the returns show. */
	departing?: {
		airlines: Choices | undefined;
		cities: Choices | undefined;
		/** The airlines that departures and returns have offered so far. */
		seenAirlines: string[];
	};
}

/** Departures arrived. What was dropped of another route's airports is forgotten. */
export const addDepartures = (
	{ filters }: ResultsFilters,
	departures: readonly Trip[],
	isNewRoute = false,
): ResultsFilters => ({
	filters: addNewTripsDefaults(departures, filters, {
		retainUnavailableAirportDeselections: !isNewRoute,
	}),
});

/** A departure was chosen: `returns` are the options known so far. */
export function showReturns(
	{ filters }: ResultsFilters,
	departures: readonly Trip[],
	returns: readonly Trip[],
): ResultsFilters {
	const state = {
		filters: swapAirports(filters),
		departing: {
			airlines: filters?.airlines,
			cities: filters?.cities,
			seenAirlines: getAirlineCodes(departures),
		},
	};
	return returns.length > 0 ? addReturns(state, returns) : state;
}

/** Return options arrived. */
export function addReturns(state: ResultsFilters, returns: readonly Trip[]): ResultsFilters {
	const airlines = getAirlineCodes(returns);
	return {
		filters: addNewTripsDefaults(returns, withReturnAirlines(state, airlines), {
			swapSrcDstAirports: true,
			retainUnavailableAirportDeselections: true,
		}),
		...(state.departing && {
			departing: {
				...state.departing,
				seenAirlines: [...new Set([...state.departing.seenAirlines, ...airlines])],
			},
		}),
	};
}

/** An airline that was dropped for the departures, but only flies back, must not hide its returns. */
function withReturnAirlines({ filters, departing }: ResultsFilters, returning: string[]) {
	if (!filters?.airlines || !departing?.airlines) return filters;
	const { seenAirlines, airlines: forDepartures } = departing;
	const isNew = (code: string) =>
		returning.includes(code) && !seenAirlines.includes(code) && forDepartures[code] === false;
	const kept = Object.entries(filters.airlines).filter(([code]) => !isNew(code));
	return { ...filters, airlines: Object.fromEntries(kept) };
}

/** Back to the departures, as they were filtered before. */
export function showDepartures(
	{ filters, departing }: ResultsFilters,
	departures: readonly Trip[],
): ResultsFilters {
	const { airlines: _airlines, cities: _cities, ...others } = swapAirports(filters) ?? {};
	const restored: FlightFilterSet = {
		...others,
		...(departing?.airlines && { airlines: departing.airlines }),
		...(departing?.cities && { cities: departing.cities }),
	};
	const adjusted = addDepartures({ filters: restored }, departures).filters;
	// Written anew, since the restored choices stand at the end: filters are compared as JSON text.
	return { filters: adjusted && getActiveFilters(adjusted) };
}

/** Only the order stays. */
export function resetFilters({ filters, departing }: ResultsFilters): ResultsFilters {
	return {
		filters: filters?.sort && { sort: filters.sort },
		...(departing && { departing: { ...departing, airlines: undefined, cities: undefined } }),
	};
}

/** The way back leaves from where the way out arrived. */
function swapAirports(filters: FlightFilterSet | undefined): FlightFilterSet | undefined {
	if (!filters) return undefined;
	const { srcAirports, dstAirports, ...others } = filters;
	return {
		...others,
		...(dstAirports && { srcAirports: dstAirports }),
		...(srcAirports && { dstAirports: srcAirports }),
	};
}
