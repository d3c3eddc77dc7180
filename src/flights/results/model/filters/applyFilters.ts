/*
 * Turns a filter set into a list of predicates, one for each group that restricts something, and
 * keeps the trips that pass them all. The direction is taken from the trips themselves and picks
 * the departing or returning ranges, so those of the other direction have no effect. What is left
 * is sorted by cost, by duration or by their product.
 */
import { type Direction, directionOf } from '@/core/trip/Direction';
import type { DurationBound, FilterRange, FlightFilterSet } from '@/core/trip/FlightFilterSet';
import type { Trip } from '@/core/trip/Trip';

type Rule = (trip: Trip) => boolean;

/** Returns the trips that pass every filter, sorted. */
export function applyFilters(trips: readonly Trip[], filters: FlightFilterSet = {}) {
	const rules = rulesOf(filters, directionOf(trips));
	// Trips without a flight are dropped before the rules read their times. Since filter returns a
	// new array, sorting in place leaves the caller's list as it was.
	return trips
		.filter((trip) => trip.getFlight() && rules.every((passes) => passes(trip)))
		.sort(sortTripsFunction(filters.sort));
}

function rulesOf(filters: FlightFilterSet, direction: Direction) {
	const { types, stops, airlines, cities, srcAirports, dstAirports } = filters;
	const takeOff = filters[`${direction}TakeOff`];
	const landing = filters[`${direction}Landing`];
	const flight = filters.flightDuration?.[direction];
	const layover = filters.layoverDuration?.[direction];
	const rules: Rule[] = [];

	// A type that is missing from the choices counts as deselected, but an empty object restricts
	// nothing.
	if (hasEntries(types)) rules.push((trip) => types[trip.getType()] === true);
	if (hasEntries(stops)) rules.push((trip) => stops[trip.getNumStopsKey()] === true);
	// One selected airline is enough: with AA on and UA off, a trip that uses both stays.
	if (hasEntries(airlines)) {
		rules.push((trip) => trip.getAirlines().some((code) => airlines[code]));
	}
	// If every layover city is deselected, the filter is off.
	if (cities && Object.values(cities).includes(true)) {
		// Here each layover has to be selected. A nonstop trip has none, so it passes.
		rules.push((trip) => trip.getLayoverAirports().every((code) => cities[code]));
	}
	// Times of day are compared in minutes since midnight, whereas the duration bounds below are
	// in seconds.
	if (takeOff) rules.push((trip) => isWithin(takeOff, trip.getTakeOffTimeInDecimal()));
	if (landing) rules.push((trip) => isWithin(landing, trip.getLandingTimeInDecimal()));
	if (flight?.active) rules.push((trip) => areWithin(flight, trip.getFlightDurations()));
	// With only nonstop selected, a lower bound above 0 would hide every trip that the stops rule
	// lets through.
	if (layover?.active && !isNonStopOnly(filters)) {
		rules.push((trip) => areWithin(layover, trip.getLayoverDurations()));
	}
	// Unlike above, deselecting every airport hides all trips.
	if (srcAirports) rules.push((trip) => srcAirports[trip.getSrcAirport()] === true);
	if (dstAirports) rules.push((trip) => dstAirports[trip.getDstAirport()] === true);
	return rules;
}

const hasEntries = <Choices extends object>(choices: Choices | undefined): choices is Choices =>
	choices !== undefined && Object.keys(choices).length > 0;

/**
 * Both ends belong to the range.
 */
const isWithin = ({ lower, upper }: FilterRange, value: number) => lower <= value && value <= upper;

/** A trip without such durations counts as having one of 0 seconds. */
const areWithin = (bound: DurationBound, durations: number[]) =>
	durations.length > 0 ? durations.every((seconds) => isWithin(bound, seconds)) : bound.lower <= 0;

/**
 * A missing choice counts like a deselected one: { none: true, one: false } gives true, but no
 * stops filter at all gives false.
 */
export const isNonStopOnly = ({ stops }: Pick<FlightFilterSet, 'stops'>) =>
	stops?.none === true && !stops.one && !stops.many;

type Compare = (a: Trip, b: Trip) => number;

const byCost: Compare = (a, b) => a.getCostInDollars() - b.getCostInDollars();
const byDuration: Compare = (a, b) => a.getDurationIn15m() - b.getDurationIn15m();
/**
 * The lowest product wins: 8 hours for $201 make 32 × 201 = 6,432, ahead of 6 hours for $300 with
 * 24 × 300 = 7,200.
 */
const value = (trip: Trip) => trip.getDurationIn15m() * trip.getCostInDollars();

/**
 * Compares whole dollars and quarter hours, rounded up: trips that are equal in one are sorted by
 * the other.
 */
function sortTripsFunction(key: FlightFilterSet['sort']): Compare {
	switch (key) {
		case 'duration':
			return (a, b) => byDuration(a, b) || byCost(a, b);
		case 'value':
			return (a, b) => value(a) - value(b) || byCost(a, b);
		default:
			return (a, b) => byCost(a, b) || byDuration(a, b);
	}
}
