import { comparable } from '@/core/text/text';
import type { Choices, FlightFilterSet } from '@/core/trip/FlightFilterSet';

export interface AirlineName {
	/** The airline's code. */
	id: string;
	name: string;
}

/** The codes to filter by; empty when all airlines are selected. */
export function chosenAirlines(airlines: readonly AirlineName[], choices: Choices = {}): string[] {
	// If the user has deselected some airlines, airlines added later aren't selected.
	const isNewChosen = !Object.values(choices).includes(false);
	const chosen = airlines.filter(({ id }) => choices[id] ?? isNewChosen).map(({ id }) => id);
	return chosen.length < airlines.length ? chosen : [];
}

/** Lists every airline with true or false, as the backend expects. */
export function chooseAirlines(
	filters: FlightFilterSet,
	airlines: readonly AirlineName[],
	chosen: readonly string[],
): FlightFilterSet {
	const { airlines: _before, ...others } = filters;
	if (chosen.length === 0) return others;
	const choices = Object.fromEntries(airlines.map(({ id }) => [id, chosen.includes(id)]));
	return { ...others, airlines: choices };
}

const MOST_SUGGESTIONS = 20;

/** Finds airlines by a part of their name or code, without those already selected. */
export function suggestAirlines(
	airlines: readonly AirlineName[],
	typed: string,
	chosen: readonly string[],
): AirlineName[] {
	const text = comparable(typed.trim());
	if (!text) return [];
	return airlines
		.filter(({ id, name }) => comparable(id).includes(text) || comparable(name).includes(text))
		.filter(({ id }) => !chosen.includes(id))
		.sort((one, other) => one.name.localeCompare(other.name))
		.slice(0, MOST_SUGGESTIONS);
}
