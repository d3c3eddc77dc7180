const polls = new Map<string, number>();

/**
 * Fares come in over several rounds: a search is answered with what is there and asked again until it is complete.
 * Who searches the same once more after that finds everything at once.
 */
export function roundOf(search: string, isPoll: boolean) {
	const round = (polls.get(search) ?? 0) + Number(isPoll);
	polls.set(search, round);
	return round;
}
