const DAY = 86_400_000;

/**
 * The time nearest to a place on a chart, the earlier of two equally near; -1 without times.
 * `times` ascend in milliseconds; `fraction` runs from 0 at the first to 1 at the last.
 */
export function findNearestIndex(times: readonly number[], fraction: number): number {
	const first = times[0] ?? 0;
	const days = ((times.at(-1) ?? first) - first) / DAY;
	const target = first + Math.fround(fraction * days) * DAY;
	const distances = times.map((time) => Math.abs(time - target));
	return distances.indexOf(Math.min(...distances));
}
