import type { HotelLocation } from '@/core/hotels/HotelResult';
import { type BBox, type MapArea, MapHelpers } from '@/core/maps/MapHelpers';

/** Anything with a location. */
export interface MapObject {
	location: HotelLocation;
}

/** Defines the region that a map opens with. */
export interface MapStart {
	objects: readonly MapObject[];
	/** Zooms in on a single object. */
	isSingleObjectMode?: boolean;
	/** Opens around this point instead of showing all objects. */
	center?: { latitude: number; longitude: number };
	/** Zoom around `center`, also used until the map's region is known. */
	defaultZoom?: number;
}

const DEFAULT_ZOOM = 13;

/** The size in degrees of the street around one house. */
export const CLOSE = { latitudeDelta: 0.0043, longitudeDelta: 0.0034 };

const middle = (values: readonly number[]) => (Math.min(...values) + Math.max(...values)) / 2;
const span = (values: readonly number[]) => Math.max(...values) - Math.min(...values);

/** The smallest region that contains all objects, without a margin. */
export function regionOfObjects(objects: readonly MapObject[], isClose = false) {
	if (objects.length === 0) return undefined;
	const latitudes = objects.map(({ location }) => location.lat);
	const longitudes = objects.map(({ location }) => location.lng);
	const center = { latitude: middle(latitudes), longitude: middle(longitudes) };
	return isClose && objects.length === 1
		? { ...center, ...CLOSE }
		: { ...center, latitudeDelta: span(latitudes), longitudeDelta: span(longitudes) };
}

export const openingRegion = ({ objects, isSingleObjectMode, center, defaultZoom }: MapStart) =>
	center
		? MapHelpers.getRegion(center, defaultZoom ?? DEFAULT_ZOOM)
		: regionOfObjects(objects, isSingleObjectMode);

/** Twice as wide and high as the region, so that small moves don't need new markers. */
function boxAround({ latitude, longitude, latitudeDelta, longitudeDelta }: MapArea): BBox {
	return [
		longitude - longitudeDelta,
		Math.max(-85, latitude - latitudeDelta),
		longitude + longitudeDelta,
		Math.min(85, latitude + latitudeDelta),
	];
}

/**
 * The visible region, and the box whose objects have markers. The box stays while the map is moved.
 */
export interface MapView {
	region?: MapArea;
	size?: { width: number; height: number };
	box?: BBox;
	zoom: number;
}

const zoomOf = (region: MapArea, size: MapView['size']) => {
	if (!size) return DEFAULT_ZOOM;
	return region.longitudeDelta >= 40 ? 0 : MapHelpers.zoomToFit(boxAround(region), size);
};

/** Chooses the markers again, for new objects or a new size of the map. */
export const chooseMarkers = ({ region, size, zoom }: MapView): MapView =>
	region ? { region, size, box: boxAround(region), zoom: zoomOf(region, size) } : { size, zoom };

export const openView = (start: MapStart): MapView =>
	chooseMarkers({ region: openingRegion(start), zoom: start.defaultZoom ?? DEFAULT_ZOOM });

export const resizeView = (size: MapView['size']) => (view: MapView) =>
	chooseMarkers({ ...view, size });

export const moveView =
	(region: MapArea) =>
	(view: MapView): MapView => ({ ...view, region, zoom: zoomOf(region, view.size) });
