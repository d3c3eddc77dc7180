export interface Place {
	x: number;
	y: number;
}

interface Chart {
	width: number;
	height: number;
	/** Space left free around the curve. */
	top: number;
	bottom?: number;
	sides?: number;
	/** The price at the lower edge. */
	lowest?: number;
}

/** Positions of prices in a chart: from the first time at the left to the last at the right. */
export function placesOf(
	points: readonly { time: number; price: number }[],
	{ width, height, top, bottom = 0, sides = 0, lowest = 0 }: Chart,
): Place[] {
	const first = points[0]?.time ?? 0;
	const span = (points.at(-1)?.time ?? first) - first;
	const range = Math.max(1, ...points.map(({ price }) => price - lowest));
	return points.map(({ time, price }) => ({
		x: sides + ((time - first) / (span || 1)) * (width - 2 * sides),
		y: height - bottom - ((price - lowest) / range) * (height - top - bottom),
	}));
}

const DAY = 86_400_000;

/**
 * Index of the time nearest to a position on a chart, the earlier of two equally near; -1 without
 * times. `times` ascend in milliseconds; `fraction` runs from 0 at the first to 1 at the last.
 */
export function findNearestIndex(times: readonly number[], fraction: number): number {
	const first = times[0] ?? 0;
	const days = ((times.at(-1) ?? first) - first) / DAY;
	const target = first + Math.fround(fraction * days) * DAY;
	const distances = times.map((time) => Math.abs(time - target));
	return distances.indexOf(Math.min(...distances));
}
