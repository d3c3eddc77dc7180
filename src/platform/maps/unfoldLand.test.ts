/*
 * Checks how outlines that reach the date line are rewritten for a flat map, by sending single
 * rings through `unfoldLand`.
 */
import type { Position } from 'geojson';
import { unfoldLand } from './unfoldLand';

const unfold = (ring: Position[]) =>
	unfoldLand({
		type: 'FeatureCollection',
		features: [
			{ type: 'Feature', properties: {}, geometry: { type: 'Polygon', coordinates: [ring] } },
		],
	}).features[0]?.geometry;

test('a country across the date line continues beyond it', () => {
	const ring = [
		[170, 60],
		[-170, 60],
		[-170, 70],
		[170, 70],
		[170, 60],
	];
	// From 170 to -170 is a jump of -340, so those points move by 360 to 190.
	expect(unfold(ring)).toMatchObject({
		coordinates: [
			[
				[170, 60],
				[190, 60],
				[190, 70],
				[170, 70],
				[170, 60],
			],
		],
	});
});

test('a country around the pole is closed below it', () => {
	const ring = [
		[-180, -70],
		[-60, -75],
		[60, -75],
		[180, -70],
		[-180, -70],
	];
	// The ring goes once around the globe, so its last point comes out at 180 instead of -180. Two
	// added corners at latitude -90 lead back to the start and enclose the pole.
	expect(unfold(ring)).toMatchObject({
		coordinates: [
			[
				[-180, -70],
				[-60, -75],
				[60, -75],
				[180, -70],
				[180, -70],
				[180, -90],
				[-180, -90],
				[-180, -70],
			],
		],
	});
});
