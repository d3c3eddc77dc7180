import type { HotelLocation } from '@/core/hotels/HotelResult';
import { type BBox, type MapArea, MapHelpers } from '@/core/maps/MapHelpers';

/** Whatever stands somewhere. */
export interface MapObject {
	location: HotelLocation;
}

/** Where a map opens. */
export interface MapStart {
	objects: readonly MapObject[];
	/** Shows one object from close by. */
	isSingleObjectMode?: boolean;
	/** Instead of all objects. */
	center?: { latitude: number; longitude: number };
	/** Around `center`, and for as long as nobody knows what the map shows. */
	defaultZoom?: number;
}

const DEFAULT_ZOOM = 13;

/** Degrees: the street around one house. */
export const CLOSE = { latitudeDelta: 0.0043, longitudeDelta: 0.0034 };

const middle = (values: readonly number[]) => (Math.min(...values) + Math.max(...values)) / 2;
const span = (values: readonly number[]) => Math.max(...values) - Math.min(...values);

/** From the first to the last of them, without a margin. */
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

/** Twice as wide and as high as the region: a small move finds its objects there. */
function boxAround({ latitude, longitude, latitudeDelta, longitudeDelta }: MapArea): BBox {
	return [
		longitude - longitudeDelta,
		Math.max(-85, latitude - latitudeDelta),
		longitude + longitudeDelta,
		Math.min(85, latitude + latitudeDelta),
	];
}

/** What the map shows, and what its markers were chosen for: they stay while it is merely moved. */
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

/** For other objects, and for a map of another size. */
export const chooseMarkers = ({ region, size, zoom }: MapView): MapView =>
	region ? { region, size, box: boxAround(region), zoom: zoomOf(region, size) } : { size, zoom };

export const openView = (start: MapStart): MapView =>
	chooseMarkers({ region: openingRegion(start), zoom: start.defaultZoom ?? DEFAULT_ZOOM });

export const resizeView = (size: MapView['size']) => (view: MapView) =>
	chooseMarkers({ ...view, size });

export const moveView =
	(region: MapArea) =>
	(view: MapView): MapView => ({ ...view, region, zoom: zoomOf(region, view.size) });
