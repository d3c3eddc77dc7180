import type { Map as LibreMap, StyleSpecification } from 'maplibre-gl';
import { feature } from 'topojson-client';
import type { GeometryCollection, Topology } from 'topojson-specification';
import atlas from 'world-atlas/countries-50m.json';
import type { ColorScheme } from '../contracts/Screen';
import { unfoldLand } from './unfoldLand';

const colors = {
	light: { water: '#cadff2', land: '#f5f4ee', border: '#c3c9d2', grid: '#e7e6de' },
	dark: { water: '#0d1828', land: '#1e2c43', border: '#3b4d6b', grid: '#26364f' },
};

// TypeScript reads "Topology" in a JSON file as any text.
const world = atlas as unknown as Topology<{ countries: GeometryCollection }>;
const countries = unfoldLand(feature(world, world.objects.countries));

/**
 * Address of a map style with tiles. Without one, the map shows the world's countries and needs no
 * network.
 */
const tileStyle = process.env.EXPO_PUBLIC_MAP_STYLE_URL;

export function mapStyle(scheme: ColorScheme): string | StyleSpecification {
	if (tileStyle) return tileStyle;
	const { water, land, border, grid } = colors[scheme];
	return {
		version: 8,
		sources: {
			countries: { type: 'geojson', data: countries },
			grid: { type: 'geojson', data: { type: 'FeatureCollection', features: [] } },
		},
		layers: [
			{ id: 'water', type: 'background', paint: { 'background-color': water } },
			{
				id: 'land',
				type: 'fill',
				source: 'countries',
				// Borders cover the edges, and antialiasing takes as long as all other drawing.
				paint: { 'fill-color': land, 'fill-antialias': false },
			},
			{ id: 'grid', type: 'line', source: 'grid', paint: { 'line-color': grid } },
			{ id: 'borders', type: 'line', source: 'countries', paint: { 'line-color': border } },
		],
	};
}

/** Changes the colours of an open map. A style with tiles has only one look. */
export function paintMap(map: LibreMap, scheme: ColorScheme) {
	if (tileStyle) return;
	const { water, land, border, grid } = colors[scheme];
	map.setPaintProperty('water', 'background-color', water);
	map.setPaintProperty('land', 'fill-color', land);
	map.setPaintProperty('borders', 'line-color', border);
	map.setPaintProperty('grid', 'line-color', grid);
}
