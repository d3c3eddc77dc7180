import type { Destination } from './Destination';

interface Point {
	x: number;
	y: number;
}

/** Of a pin, or of the map; points. */
export interface Size {
	width: number;
	height: number;
}

/** A destination with its place on the screen. */
export interface PinCandidate {
	trip: Pick<Destination, 'city' | 'cost'>;
	point: Point;
	size: Size;
}

/**
 * The cities whose price fits on the map without touching another; the others are dots, as are those that
 * the map's edge would cut. Prices on show stay in preference to cheaper newcomers: pins that jump at every
 * move can't be read.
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

/** The cheapest first, those without a price last. */
export function compareTrips(one: PinCandidate['trip'], other: PinCandidate['trip']) {
	const [cost, otherCost] = [priceOf(one), priceOf(other)];
	if (cost !== otherCost) return cost < otherCost ? -1 : 1;
	return one.city < other.city ? -1 : 1;
}

const priceOf = ({ cost }: PinCandidate['trip']) =>
	Number.isFinite(cost) ? cost : Number.POSITIVE_INFINITY;

/** What lies wholly outside may be priced already: it comes into view while a finger moves the map. */
const isCut = ({ point, size }: PinCandidate, map: Size) =>
	isAcross(point.x, size.width, 0, map.width) || isAcross(point.y, size.height, 0, map.height);

const isAcross = (center: number, length: number, ...edges: number[]) =>
	edges.some((edge) => Math.abs(center - edge) < length / 2);

const touches = (one: PinCandidate, other: PinCandidate) =>
	Math.abs(one.point.x - other.point.x) <= (one.size.width + other.size.width) / 2 &&
	Math.abs(one.point.y - other.point.y) <= (one.size.height + other.size.height) / 2;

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
	return [...trips]
		.sort((one, other) => one.cost - other.cost)
		.filter(({ coordinate: { longitude } }) => {
			const wider = [Math.min(west, longitude), Math.max(east, longitude)] as const;
			if (wider[1] - wider[0] > room) return false;
			[west, east] = wider;
			return true;
		});
}
