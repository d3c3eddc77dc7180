/*
 * Computes the shortest route between two places as 65 points. Both places become unit vectors,
 * points are interpolated on the arc between them, and each is turned back into longitude and
 * latitude. `unfoldLine` comes last, because `atan2` only yields longitudes from -180 to 180.
 */
import type { Position } from 'geojson';
import type { MapCoordinate } from '../contracts/MapSurface';
import { unfoldLine } from './unfoldLand';

const pieces = 64;
const degree = Math.PI / 180;

type Vector = readonly [number, number, number];

const vectorTo = ({ latitude, longitude }: MapCoordinate): Vector => [
	Math.cos(latitude * degree) * Math.cos(longitude * degree),
	Math.cos(latitude * degree) * Math.sin(longitude * degree),
	Math.sin(latitude * degree),
];

const positionOf = ([x, y, z]: Vector): Position => [
	Math.atan2(y, x) / degree,
	Math.atan2(z, Math.hypot(x, y)) / degree,
];

/** The shortest route on the globe, as a line on the flat map. */
export function greatCircle(from: MapCoordinate, to: MapCoordinate): Position[] {
	const [start, end] = [vectorTo(from), vectorTo(to)];
	const cosine = start[0] * end[0] + start[1] * end[1] + start[2] * end[2];
	// Rounding can lift the cosine slightly above 1, where `acos` returns NaN.
	const angle = Math.acos(Math.min(1, cosine));
	const at = (share: number) => {
		// The usual division by the sine of `angle` is left out: it would scale all three axes
		// alike, and `positionOf` depends only on the direction.
		const [near, far] = [Math.sin((1 - share) * angle), Math.sin(share * angle)];
		const sum = (axis: 0 | 1 | 2) => near * start[axis] + far * end[axis];
		return positionOf([sum(0), sum(1), sum(2)]);
	};
	return unfoldLine(Array.from({ length: pieces + 1 }, (_, piece) => at(piece / pieces)));
}
