import type { Position } from 'geojson';
import { feature } from 'topojson-client';
import type { MultiPolygon, Topology } from 'topojson-specification';
import atlas from 'world-atlas/land-50m.json';
import { remembered } from './seeded';

// TypeScript reads "Topology" in a JSON file as `string`.
const world = atlas as unknown as Topology<{
	land: { type: 'GeometryCollection'; geometries: MultiPolygon[] };
}>;

const coasts = feature(world, world.objects.land).features.flatMap(({ geometry }) =>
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
