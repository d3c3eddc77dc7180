/** The visible part of a map. The deltas are its full height and width, in degrees. */
export interface MapArea {
	latitude: number;
	longitude: number;
	latitudeDelta: number;
	longitudeDelta: number;
}

export type BBox = [west: number, south: number, east: number, north: number];

/** The highest latitude of the map projection. */
const POLE = 85.05112878;
const DATE_LINE = 179.99999999;

/** Converts to the range from -180 to below 180. */
const normalizeLongitude = (longitude: number) => (((longitude % 360) + 360 + 180) % 360) - 180;

/** A box can't cross the date line: an area that does keeps its wider side. */
function calculateBBox(area: MapArea): BBox {
	const { latitude, longitude, latitudeDelta, longitudeDelta } = area;
	const isWholeGlobe = longitudeDelta >= 360;
	const west = isWholeGlobe ? -180 : normalizeLongitude(longitude - longitudeDelta / 2);
	const east = isWholeGlobe ? DATE_LINE : normalizeLongitude(longitude + longitudeDelta / 2);
	const isAcross = west > east;
	const isWesternWider = 180 - Math.abs(west) > 180 - Math.abs(east);
	return [
		isAcross && !isWesternWider ? -DATE_LINE : west,
		Math.max(latitude - latitudeDelta / 2, -POLE),
		isAcross && isWesternWider ? DATE_LINE : east,
		Math.min(latitude + latitudeDelta / 2, POLE),
	];
}

/** The box of all that a map shows. Its sides lie beyond ±180 if it crosses the date line. */
const boxInView = ({ latitude, longitude, latitudeDelta, longitudeDelta }: MapArea): BBox => [
	longitude - longitudeDelta / 2,
	latitude - latitudeDelta / 2,
	longitude + longitudeDelta / 2,
	latitude + latitudeDelta / 2,
];

/** Also takes boxes of `boxInView`. */
function isPointWithinBBox(
	[west, south, east, north]: BBox,
	[longitude, latitude]: [longitude: number, latitude: number],
) {
	const isBetween = (degrees: number) => west <= degrees && degrees <= east;
	return (
		south <= latitude &&
		latitude <= north &&
		(isBetween(longitude) || isBetween(longitude + 360) || isBetween(longitude - 360))
	);
}

/** At zoom 0 the whole world is as wide as one tile. */
const getRegion = (center: Pick<MapArea, 'latitude' | 'longitude'>, zoom: number): MapArea => ({
	...center,
	latitudeDelta: 360 / 2 ** zoom,
	longitudeDelta: 360 / 2 ** zoom,
});

/** Zoom of a map that shows a single place. */
const DEFAULT_ZOOM = 12;

/** An area that contains all places with a margin; undefined without places. */
function getRegionForObjects(
	objects: readonly { location: { lat: number; lng: number } }[],
): MapArea | undefined {
	const [first, ...others] = objects;
	if (!first) return undefined;
	if (others.length === 0) {
		return getRegion({ latitude: first.location.lat, longitude: first.location.lng }, DEFAULT_ZOOM);
	}
	const [south, north] = endsOf(objects.map(({ location }) => location.lat));
	const [west, east] = sidesOf(objects.map(({ location }) => location.lng));
	return {
		latitude: (south + north) / 2,
		longitude: normalizeLongitude((west + east) / 2),
		latitudeDelta: Math.min(180, (north - south) * MARGIN),
		longitudeDelta: Math.min(360, (east - west) * MARGIN),
	};
}

const MARGIN = 1.1;

const endsOf = (values: readonly number[]) => [Math.min(...values), Math.max(...values)] as const;

/**
 * The narrowest range with all these longitudes. If it crosses the date line, its east is above
 * 180.
 */
function sidesOf(longitudes: readonly number[]) {
	const sorted = [...longitudes].sort((one, other) => one - other);
	const stretches = sorted.map((west, index) => {
		const eastern = sorted.at(index - 1) ?? west;
		return [west, index === 0 ? eastern : eastern + 360] as const;
	});
	const widthOf = ([west, east]: readonly [number, number]) => east - west;
	return stretches.reduce((best, next) => (widthOf(next) < widthOf(best) ? next : best));
}

/** Size of a map tile in points. At zoom 0 it shows the whole world. */
const TILE = 256;

/** Vertical position of a latitude on the map: 0 at the upper edge, 1 at the lower. */
function depthOf(latitude: number) {
	const sine = Math.sin((latitude * Math.PI) / 180);
	return 0.5 - Math.log((1 + sine) / (1 - sine)) / (4 * Math.PI);
}

/**
 * The closest whole zoom, from 0 to 20, at which the box fits into a view of this size in points.
 */
function zoomToFit([west, south, east, north]: BBox, view: { width: number; height: number }) {
	const widest = view.width / (((east - west) / 360) * TILE);
	const highest = view.height / ((depthOf(south) - depthOf(north)) * TILE);
	return Math.max(0, Math.min(20, Math.floor(Math.log2(Math.min(widest, highest)))));
}

export const MapHelpers = {
	DEFAULT_ZOOM,
	normalizeLongitude,
	calculateBBox,
	boxInView,
	isPointWithinBBox,
	getRegion,
	getRegionForObjects,
	zoomToFit,
};
