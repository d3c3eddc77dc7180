/*
 * Splits map objects into single markers and groups, using a Supercluster index that is built anew
 * on each call.
 */
import Supercluster from 'supercluster';
import type { BBox } from '@/core/maps/MapHelpers';
import type { MapObject } from './objectMap';

/** Objects that share one marker because they lie close together. */
interface MapGroup {
	id: number;
	center: { latitude: number; longitude: number };
	members: readonly MapObject[];
}

/** The objects within a box. At low zoom levels close ones are grouped. */
export function groupObjects(objects: readonly MapObject[], box: BBox, zoom: number) {
	// Grouping stops above zoom 5, and fewer than ten neighbours stay single markers.
	const index = new Supercluster<{ object: MapObject }>({ maxZoom: 5, minPoints: 10 });
	index.load(
		objects.map((object) => ({
			type: 'Feature',
			geometry: { type: 'Point', coordinates: [object.location.lng, object.location.lat] },
			properties: { object },
		})),
	);
	const alone: MapObject[] = [];
	const groups: MapGroup[] = [];
	for (const { geometry, properties } of index.getClusters(box, zoom)) {
		// Only clusters carry a `cluster_id`; other results are the loaded points with their
		// object.
		if ('cluster_id' in properties) {
			// GeoJSON puts the longitude first.
			const [longitude = 0, latitude = 0] = geometry.coordinates;
			const id = properties.cluster_id;
			// Without a limit of its own, getLeaves returns just ten members.
			const members = index.getLeaves(id, Number.POSITIVE_INFINITY);
			groups.push({
				id,
				center: { latitude, longitude },
				members: members.map((member) => member.properties.object),
			});
		} else alone.push(properties.object);
	}
	return { alone, groups };
}
