/*
 * Draws a great-circle line on the map from `MapContext`, as a GeoJSON source with one layer, and
 * renders no element itself. A changed prop removes both and adds them anew.
 */
import { use, useEffect, useId } from 'react';
import type { MapLineProps } from '../contracts/MapSurface';
import { greatCircle } from './greatCircle';
import { MapContext } from './MapContext';

export function MapLine({ from, to, color, width, dashes }: MapLineProps) {
	const map = use(MapContext);
	const id = useId();
	useEffect(() => {
		if (!map) return;
		// A removed map has already dropped its layers and sources, so the cleanup must not touch
		// it.
		let isMapOpen = true;
		map.once('remove', () => {
			isMapOpen = false;
		});
		const geometry = { type: 'LineString', coordinates: greatCircle(from, to) } as const;
		map.addSource(id, {
			type: 'geojson',
			data: { type: 'Feature', properties: {}, geometry },
			// Without this, a small map shows corners in the curve.
			tolerance: 0,
		});
		// With a width of 2, dashes of 6 and 4 become 3 and 2.
		map.addLayer({
			id,
			type: 'line',
			source: id,
			paint: {
				'line-color': color,
				'line-width': width,
				// In multiples of the line width.
				...(dashes && { 'line-dasharray': dashes.map((length) => length / width) }),
			},
		});
		return () => {
			if (!isMapOpen) return;
			// The layer goes first, since the map refuses to remove a source that is still in use.
			map.removeLayer(id);
			map.removeSource(id);
		};
	}, [map, id, from, to, color, width, dashes]);
	return null;
}
