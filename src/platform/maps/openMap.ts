/*
 * Opens the MapLibre map, draws its grid and converts between the map's bounds and the app's
 * regions. The grid needs a loaded style, so the first drawing waits for `load`, and `onReady`
 * follows it. After that, the end of each move replaces the lines with those for the visible box.
 */
import 'maplibre-gl/dist/maplibre-gl.css';
import type { Feature, MultiLineString } from 'geojson';
import { type GeoJSONSource, Map as LibreMap, type LngLatBoundsLike, Marker } from 'maplibre-gl';
import type { MapRegion } from '../contracts/MapSurface';
import type { ColorScheme } from '../contracts/Screen';
import { mapStyle, paintMap } from './mapStyle';

// Exported from here, so that the map library isn't part of the first download.
export { Marker, paintMap };

/**
 * Half of each delta lies on either side of the centre. Longitude 180 with a width of 20 gives 170
 * to 190, which continues past the date line instead of wrapping. Latitudes stop at 85, near the
 * edge of the Mercator projection.
 */
export const boundsOf = (region: MapRegion): LngLatBoundsLike => {
	const { latitude, longitude, latitudeDelta, longitudeDelta } = region;
	return [
		[longitude - longitudeDelta / 2, Math.max(-85, latitude - latitudeDelta / 2)],
		[longitude + longitudeDelta / 2, Math.min(85, latitude + latitudeDelta / 2)],
	];
};

/**
 * On a Mercator map the centre isn't midway between the northern and southern latitudes, so
 * `boundsOf` may turn the result into a slightly different area.
 */
export const regionOf = (map: LibreMap): MapRegion => {
	const { lat, lng } = map.getCenter();
	const bounds = map.getBounds();
	return {
		latitude: lat,
		longitude: lng,
		latitudeDelta: bounds.getNorth() - bounds.getSouth(),
		longitudeDelta: bounds.getEast() - bounds.getWest(),
	};
};

const drawGrid = (map: LibreMap) => {
	const bounds = map.getBounds();
	// A style with tiles may have no `grid` source; then nothing is drawn.
	map.getSource<GeoJSONSource>('grid')?.setData(
		gridLines({
			west: bounds.getWest(),
			south: bounds.getSouth(),
			east: bounds.getEast(),
			north: bounds.getNorth(),
		}),
	);
};

type MapOptions = {
	readonly container: HTMLElement;
	/**
	 * Without a region, the map opens at latitude 25, longitude 0 and zoom 1.
	 */
	readonly region: MapRegion | undefined;
	readonly scheme: ColorScheme;
	readonly isInteractive: boolean;
};

/** Calls back once markers and lines can be added. */
export function openMap(
	{ container, region, scheme, isInteractive }: MapOptions,
	onReady: (map: LibreMap) => void,
): LibreMap {
	const map = new LibreMap({
		container,
		style: mapStyle(scheme),
		interactive: isInteractive,
		attributionControl: false,
		dragRotate: false,
		pitchWithRotate: false,
		touchPitch: false,
		...(region ? { bounds: boundsOf(region) } : { center: [0, 25], zoom: 1 }),
	});
	map.touchZoomRotate.disableRotation();
	map.on('load', () => {
		drawGrid(map);
		map.on('moveend', () => drawGrid(map));
		onReady(map);
	});
	// Returned before `load`, so that the caller can remove a map that is still loading.
	return map;
}

type Box = {
	readonly west: number;
	readonly south: number;
	readonly east: number;
	readonly north: number;
};

const linesAcross = 8;

/** Grid lines, so that moves are visible where the plain map shows only land. */
function gridLines({ west, south, east, north }: Box): Feature<MultiLineString> {
	// The largest power of two that fits at least eight times across: a width of 100 gives 12.5
	// and so 8, a width of 4 gives 0.5.
	const step = 2 ** Math.floor(Math.log2((east - west) / linesAcross));
	const between = (from: number, to: number) => {
		// Lines lie on multiples of the step, so they keep their places while the map moves. With
		// a step of 8, the range from -20 to 30 has `first` -2 and `count` 6, which gives -16 to
		// 24.
		const first = Math.ceil(from / step);
		const count = Math.max(0, Math.floor(to / step) - first + 1);
		return Array.from({ length: count }, (_, index) => (first + index) * step);
	};
	return {
		type: 'Feature',
		properties: {},
		geometry: {
			type: 'MultiLineString',
			coordinates: [
				...between(west, east).map((longitude) => [
					[longitude, south],
					[longitude, north],
				]),
				...between(south, north).map((latitude) => [
					[west, latitude],
					[east, latitude],
				]),
			],
		},
	};
}
