import type { Position } from 'geojson';
import { landShapes } from './landShapes';
import { remembered } from './seeded';

const coasts = landShapes.features.flatMap(({ geometry }) =>
	geometry.type === 'MultiPolygon' ? geometry.coordinates.flat() : [],
);

const edges = coasts.flatMap((coast) =>
	coast.slice(1).map((end, index): [Position, Position] => [coast[index] ?? end, end]),
);

/** Bands per degree of latitude: narrow enough to have few edges to test for each hotel. */
const bands = 10;

const edgesIn = remembered(String, (band: number) =>
	edges.filter(
		([[, a = 0], [, b = 0]]) =>
			Math.max(a, b) * bands >= band && Math.min(a, b) * bands <= band + 1,
	),
);

/** On land, an odd number of coastlines lies to the east. */
export const isLand = (lat: number, lng: number) =>
	edgesIn(Math.floor(lat * bands)).filter(
		([[x = 0, y = 0], [toX = 0, toY = 0]]) =>
			y > lat !== toY > lat && lng < x + ((lat - y) / (toY - y)) * (toX - x),
	).length %
		2 ===
	1;
