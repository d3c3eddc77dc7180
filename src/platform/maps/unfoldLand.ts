import type { FeatureCollection, Geometry, Position } from 'geojson';

/**
 * Continues a line beyond 180 degrees when it crosses the date line. Otherwise it would run back
 * across the whole map.
 */
export function unfoldLine(line: readonly Position[]): Position[] {
	let turns = 0;
	let previous = line[0]?.[0] ?? 0;
	return line.map(([longitude = 0, latitude = 0]) => {
		if (longitude - previous > 180) turns -= 1;
		if (longitude - previous < -180) turns += 1;
		previous = longitude;
		return [longitude + turns * 360, latitude];
	});
}

/**
 * In the atlas, a country may surround the pole. On the flat map, its outline is closed below the
 * edge.
 */
function unfoldRing(ring: readonly Position[]): Position[] {
	const unfolded = unfoldLine(ring);
	const first = unfolded[0];
	const last = unfolded.at(-1);
	if (!first || !last || first[0] === last[0]) return unfolded;
	return [...unfolded, [last[0] ?? 0, -90], [first[0] ?? 0, -90], first];
}

function unfold(geometry: Geometry): Geometry {
	if (geometry.type === 'Polygon') {
		return { ...geometry, coordinates: geometry.coordinates.map(unfoldRing) };
	}
	if (geometry.type === 'MultiPolygon') {
		return { ...geometry, coordinates: geometry.coordinates.map((rings) => rings.map(unfoldRing)) };
	}
	return geometry;
}

export const unfoldLand = (land: FeatureCollection): FeatureCollection => ({
	...land,
	features: land.features.map((country) => ({ ...country, geometry: unfold(country.geometry) })),
});
