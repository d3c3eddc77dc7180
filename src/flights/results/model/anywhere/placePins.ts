import type { Destination } from './Destination';

interface Point {
	x: number;
	y: number;
}

export interface PinSize {
	width: number;
	height: number;
}

/** A destination with its place on the screen. */
export interface PinCandidate {
	trip: Pick<Destination, 'city' | 'cost'>;
	point: Point;
	size: PinSize;
}

/**
 * The cities whose price fits on the map without touching another; the others are dots. Prices on show
 * stay in preference to cheaper newcomers: pins that jump at every move can't be read.
 */
export function placePins(
	candidates: readonly PinCandidate[],
	shown: ReadonlySet<string>,
): ReadonlySet<string> {
	const isShown = ({ trip }: PinCandidate) => Number(shown.has(trip.city));
	const placed: PinCandidate[] = [];
	const ranked = candidates.toSorted(
		(one, other) => isShown(other) - isShown(one) || compareTrips(one.trip, other.trip),
	);
	for (const pin of ranked) {
		if (!placed.some((other) => touches(pin, other))) placed.push(pin);
	}
	return new Set(placed.map(({ trip }) => trip.city));
}

/** The cheapest first, those without a price last. */
export function compareTrips(one: PinCandidate['trip'], other: PinCandidate['trip']) {
	const [cost, otherCost] = [priceOf(one), priceOf(other)];
	if (cost !== otherCost) return cost < otherCost ? -1 : 1;
	return one.city < other.city ? -1 : 1;
}

const priceOf = ({ cost }: PinCandidate['trip']) =>
	Number.isFinite(cost) ? cost : Number.POSITIVE_INFINITY;

const touches = (one: PinCandidate, other: PinCandidate) =>
	Math.abs(one.point.x - other.point.x) <= (one.size.width + other.size.width) / 2 &&
	Math.abs(one.point.y - other.point.y) <= (one.size.height + other.size.height) / 2;
