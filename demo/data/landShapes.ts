import { feature } from 'topojson-client';
import type { MultiPolygon, Topology } from 'topojson-specification';
import atlas from 'world-atlas/land-50m.json';

// TypeScript reads "Topology" in a JSON file as `string`.
const world = atlas as unknown as Topology<{
	land: { type: 'GeometryCollection'; geometries: MultiPolygon[] };
}>;

export const landShapes = feature(world, world.objects.land);
