import type { FlightFilterSet } from '@/core/trip/FlightFilterSet';
import type { Trip } from '@/core/trip/Trip';

type Compare = (a: Trip, b: Trip) => number;

const byCost: Compare = (a, b) => a.getCostInDollars() - b.getCostInDollars();
const byDuration: Compare = (a, b) => a.getDurationIn15m() - b.getDurationIn15m();
const value = (trip: Trip) => trip.getDurationIn15m() * trip.getCostInDollars();

/** Whole dollars and started quarter hours: trips that differ by less rank by the other. */
export function sortTripsFunction(key: FlightFilterSet['sort']): Compare {
	switch (key) {
		case 'duration':
			return (a, b) => byDuration(a, b) || byCost(a, b);
		case 'value':
			return (a, b) => value(a) - value(b) || byCost(a, b);
		default:
			return (a, b) => byCost(a, b) || byDuration(a, b);
	}
}
