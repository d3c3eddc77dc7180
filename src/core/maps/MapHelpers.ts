/** A part of the world as maps report it: the deltas are its full height and width, in degrees. */
export interface MapArea {
	latitude: number;
	longitude: number;
	latitudeDelta: number;
	longitudeDelta: number;
}

/** West, south, east, north. */
type BBox = [west: number, south: number, east: number, north: number];

/** Where the flat map of the world ends. */
const POLE = 85.05112878;
const DATE_LINE = 179.99999999;

/** Into -180 up to, but without, 180. */
const normalizeLongitude = (longitude: number) => (((longitude % 360) + 360 + 180) % 360) - 180;

/** Boxes end at the date line: an area across it keeps its wider side. */
function calculateBBox(area: MapArea): BBox {
	const { latitude, longitude, latitudeDelta, longitudeDelta } = area;
	const west = normalizeLongitude(longitude - longitudeDelta / 2);
	const east = normalizeLongitude(longitude + longitudeDelta / 2);
	const isAcross = west > east;
	const isWesternWider = 180 - Math.abs(west) > 180 - Math.abs(east);
	return [
		isAcross && !isWesternWider ? -DATE_LINE : west,
		Math.max(latitude - latitudeDelta / 2, -POLE),
		isAcross && isWesternWider ? DATE_LINE : east,
		Math.min(latitude + latitudeDelta / 2, POLE),
	];
}

const isPointWithinBBox = (
	[west, south, east, north]: BBox,
	[longitude, latitude]: [longitude: number, latitude: number],
) => west <= longitude && longitude <= east && south <= latitude && latitude <= north;

export const MapHelpers = { normalizeLongitude, calculateBBox, isPointWithinBBox };
