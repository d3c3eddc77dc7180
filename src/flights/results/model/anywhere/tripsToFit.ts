import type { Destination } from './Destination';

/**
 * What the map shows at first: everything, or on a narrow screen, which can't hold the whole world, as much
 * of it as there is room for, beginning with the cheapest. `aspect` is the width by the height of what it may use.
 */
export function tripsToFit<Trip extends Pick<Destination, 'cost' | 'coordinate'>>(
	trips: readonly Trip[],
	aspect: number,
): Trip[] {
	const room = 360 * aspect;
	let [west, east] = [Number.POSITIVE_INFINITY, Number.NEGATIVE_INFINITY];
	return trips
		.toSorted((one, other) => one.cost - other.cost)
		.filter(({ coordinate: { longitude } }) => {
			const wider = [Math.min(west, longitude), Math.max(east, longitude)] as const;
			if (wider[1] - wider[0] > room) return false;
			[west, east] = wider;
			return true;
		});
}
