import type { FeatureCollection, Geometry, Position } from 'geojson';

/**
 * The atlas draws on a globe, where a country may cross the date line. On a flat map such an outline would run
 * back over the whole world: it goes on beyond 180 degrees instead, and the one around the pole closes below it.
 */
function unfoldRing(ring: readonly Position[]): Position[] {
	let turns = 0;
	let previous = ring[0]?.[0] ?? 0;
	const unfolded = ring.map(([longitude = 0, latitude = 0]) => {
		if (longitude - previous > 180) turns -= 1;
		if (longitude - previous < -180) turns += 1;
		previous = longitude;
		return [longitude + turns * 360, latitude];
	});
	const first = unfolded[0];
	const last = unfolded.at(-1);
	if (turns === 0 || !first || !last) return unfolded;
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
