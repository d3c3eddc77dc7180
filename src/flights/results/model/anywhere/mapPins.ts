import type { Destination } from './Destination';

interface Point {
	x: number;
	y: number;
}

/** The size of a pin or of the map, in points. */
export interface Size {
	width: number;
	height: number;
}

/** A destination with its position on the screen. */
export interface PinCandidate {
	trip: Pick<Destination, 'city' | 'cost'>;
	point: Point;
	size: Size;
}

/**
 * Chooses the cities whose price is shown: prices must not overlap or be cut off at the edge, all
 * other cities become dots. Prices already shown win over cheaper new ones, because pins that
 * change with every move are hard to read.
 */
export function placePins(
	candidates: readonly PinCandidate[],
	shown: ReadonlySet<string>,
	map: Size,
): ReadonlySet<string> {
	const isShown = ({ trip }: PinCandidate) => Number(shown.has(trip.city));
	const placed: PinCandidate[] = [];
	const ranked = candidates
		.filter((pin) => !isCut(pin, map))
		.sort((one, other) => isShown(other) - isShown(one) || compareTrips(one.trip, other.trip));
	for (const pin of ranked) {
		if (!placed.some((other) => touches(pin, other))) placed.push(pin);
	}
	return new Set(placed.map(({ trip }) => trip.city));
}

/** Cheapest first, trips without a price last. */
export function compareTrips(one: PinCandidate['trip'], other: PinCandidate['trip']) {
	const [cost, otherCost] = [priceOf(one), priceOf(other)];
	if (cost !== otherCost) return cost < otherCost ? -1 : 1;
	return one.city < other.city ? -1 : 1;
}

const priceOf = ({ cost }: PinCandidate['trip']) =>
	Number.isFinite(cost) ? cost : Number.POSITIVE_INFINITY;

/** Pins wholly outside the map may have a price: they come into view while the map is moved. */
const isCut = ({ point, size }: PinCandidate, map: Size) =>
	isAcross(point.x, size.width, 0, map.width) || isAcross(point.y, size.height, 0, map.height);

const isAcross = (center: number, length: number, ...edges: number[]) =>
	edges.some((edge) => Math.abs(center - edge) < length / 2);

const touches = (one: PinCandidate, other: PinCandidate) =>
	Math.abs(one.point.x - other.point.x) <= (one.size.width + other.size.width) / 2 &&
	Math.abs(one.point.y - other.point.y) <= (one.size.height + other.size.height) / 2;

/**
 * The trips that the map first shows: all of them, or on a narrow screen, which can't show the
 * whole world, as many as fit, cheapest first. `aspect` is width divided by height of the usable
 * area.
 */
export function tripsToFit<Trip extends Pick<Destination, 'cost' | 'coordinate'>>(
	trips: readonly Trip[],
	aspect: number,
): Trip[] {
	const room = 360 * aspect;
	let [west, east] = [Number.POSITIVE_INFINITY, Number.NEGATIVE_INFINITY];
	return [...trips]
		.sort((one, other) => one.cost - other.cost)
		.filter(({ coordinate: { longitude } }) => {
			const wider = [Math.min(west, longitude), Math.max(east, longitude)] as const;
			if (wider[1] - wider[0] > room) return false;
			[west, east] = wider;
			return true;
		});
}
