/*
 * Turns the app's filter field into a test for journeys, parsing it once for the whole list. A
 * choice counts as on unless it is explicitly false, so missing or unreadable filters exclude
 * nothing.
 */
import type { FlightFilterSet } from '@/core/trip/FlightFilterSet';
import { type Field, text } from '../fields';
import { isHiddenCity, type Journey } from './Journey';

const typeOf = (journey: Journey) =>
	isHiddenCity(journey) ? 'hiddenCity' : journey.secondTicketFrom ? 'vi' : 'standard';

/**
 * One flown leg means no stops, two mean one, and three give `many`.
 */
const stopsOf = ({ flown }: Journey) => (['none', 'one'] as const)[flown - 1] ?? 'many';

function readFilters(field: Field | undefined): FlightFilterSet {
	try {
		// The text `null` is valid JSON, and destructuring its value would throw.
		return JSON.parse(text(field, '{}')) ?? {};
	} catch {
		return {};
	}
}

/** The filters that a round trip must pass on both ways: the app applies the others by itself. */
export function passesFilters(field: Field | undefined) {
	const { types, stops, airlines } = readFilters(field);
	const isChosen = <Key extends string>(
		choices: Partial<Record<Key, boolean>> | undefined,
		key: Key,
	) => choices?.[key] !== false;
	// One chosen airline among the legs is enough.
	return (journey: Journey) =>
		isChosen(types, typeOf(journey)) &&
		isChosen(stops, stopsOf(journey)) &&
		journey.legs.some(({ airline }) => isChosen(airlines, airline));
}
