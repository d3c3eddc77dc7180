import { type Choices, type FlightFilterSet, selectsNewOptions } from '@/core/trip/FlightFilterSet';
import type { Trip } from '@/core/trip/Trip';
import { addNewTripsDefaults } from './addNewTripsDefaults';
import { getAirlineCodes } from './filterOptions';
import { getActiveFilters } from './getActiveFilters';

/** The filters of the results. Departures and returns share them, except for `departing`. */
export interface ResultsFilters {
	filters: FlightFilterSet | undefined;
	/** The departures' own choices, kept while the returns are shown. */
	departing?: {
		airlines: Choices | undefined;
		cities: Choices | undefined;
		/** All airlines that departures and returns have had so far. */
		seenAirlines: string[];
	};
}

/**
 * Updates the filters for new departures. Filters chosen for another route never hide all of them,
 * and select all airports again.
 */
export const addDepartures = (
	filters: FlightFilterSet | undefined,
	departures: readonly Trip[],
	{ isNewRoute = false, areMoreComing = false } = {},
): FlightFilterSet | undefined =>
	addNewTripsDefaults(departures, filters, {
		retainUnavailableAirportDeselections: !isNewRoute,
		areMoreComing: areMoreComing && !isNewRoute,
	});

/** Switches to the filters of the returns; `returns` are the options known so far. */
export function showReturns(
	{ filters }: ResultsFilters,
	departures: readonly Trip[],
	returns: readonly Trip[],
	areMoreComing = false,
): ResultsFilters {
	const state = {
		filters: swapAirports(filters),
		departing: {
			airlines: filters?.airlines,
			cities: filters?.cities,
			seenAirlines: getAirlineCodes(departures),
		},
	};
	return returns.length > 0 ? addReturns(state, returns, areMoreComing) : state;
}

/** Updates the filters for new returns. */
export function addReturns(
	state: ResultsFilters,
	returns: readonly Trip[],
	areMoreComing = false,
): ResultsFilters {
	const airlines = getAirlineCodes(returns);
	return {
		filters: addNewTripsDefaults(returns, withReturnAirlines(state, airlines), {
			swapSrcDstAirports: true,
			retainUnavailableAirportDeselections: true,
			areMoreComing,
		}),
		...(state.departing && {
			departing: {
				...state.departing,
				seenAirlines: [...new Set([...state.departing.seenAirlines, ...airlines])],
			},
		}),
	};
}

/** Airlines deselected for departures must not hide returns if they have only returns. */
function withReturnAirlines({ filters, departing }: ResultsFilters, returning: string[]) {
	if (!filters?.airlines || !departing?.airlines) return filters;
	// A traveller who wants only one airline wants it both ways.
	if (!selectsNewOptions(filters.airlines)) return filters;
	const { seenAirlines, airlines: forDepartures } = departing;
	const isNew = (code: string) =>
		returning.includes(code) && !seenAirlines.includes(code) && forDepartures[code] === false;
	const kept = Object.entries(filters.airlines).filter(([code]) => !isNew(code));
	return { ...filters, airlines: Object.fromEntries(kept) };
}

/** Switches back to the filters of the departures. */
export function showDepartures(
	{ filters, departing }: ResultsFilters,
	departures: readonly Trip[],
	areMoreComing = false,
): ResultsFilters {
	const { airlines: _airlines, cities: _cities, ...others } = swapAirports(filters) ?? {};
	const restored: FlightFilterSet = {
		...others,
		...(departing?.airlines && { airlines: departing.airlines }),
		...(departing?.cities && { cities: departing.cities }),
	};
	const adjusted = addDepartures(restored, departures, { areMoreComing });
	// Rebuilt to restore the order of the keys: filters are compared as JSON text.
	return { filters: adjusted && getActiveFilters(adjusted) };
}

/** Clears everything except the sorting. */
export function resetFilters({ filters, departing }: ResultsFilters): ResultsFilters {
	return {
		filters: filters?.sort && { sort: filters.sort },
		...(departing && { departing: { ...departing, airlines: undefined, cities: undefined } }),
	};
}

/** Swaps both ends, because returns leave from where departures arrive. */
function swapAirports(filters: FlightFilterSet | undefined): FlightFilterSet | undefined {
	if (!filters) return undefined;
	const { srcAirports, dstAirports, ...others } = filters;
	return {
		...others,
		...(dstAirports && { srcAirports: dstAirports }),
		...(srcAirports && { dstAirports: srcAirports }),
	};
}
