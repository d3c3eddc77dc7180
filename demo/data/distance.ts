/**
 * Computes the great-circle distance between two points given in degrees, with the haversine
 * formula and without any state; equal points give 0.
 */
export interface Position {
	latitude: number;
	longitude: number;
}

const radians = (degrees: number) => (degrees * Math.PI) / 180;

/** Kilometres along the surface of the earth. */
export function distance(from: Position, to: Position) {
	const north = Math.sin(radians(to.latitude - from.latitude) / 2) ** 2;
	const east = Math.sin(radians(to.longitude - from.longitude) / 2) ** 2;
	const cosines = Math.cos(radians(from.latitude)) * Math.cos(radians(to.latitude));
	// For one degree of latitude, the arcsine is about 0.0087, which makes 111 km.
	return 12742 * Math.asin(Math.sqrt(north + cosines * east));
}
