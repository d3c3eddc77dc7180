const COMMON_WORDS = /air\s*lines|airline\s*|airways|international|group|cargo|transport|\(\w+\)/gi;

/** "Delta Air Lines" reads "Delta"; a name made only of such words stays whole. */
export function shortAirlineName(name: string) {
	const short = name.replace(COMMON_WORDS, '').replace(/\s\s/g, ' ').trim();
	return short || name;
}
