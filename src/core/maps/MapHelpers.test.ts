/*
 * Checks the map geometry with numbers that can be worked out by hand, mostly at its limits: the
 * date line, the poles, the whole globe, a single place and the ends of the zoom range.
 */
import { MapHelpers } from './MapHelpers';

const { normalizeLongitude, calculateBBox, isPointWithinBBox, getRegionForObjects, zoomToFit } =
	MapHelpers;

test.each([
	[190, -170],
	[-190, 170],
	[180, -180],
	[540, -180],
	[-75, -75],
])('longitude %d is %d', (longitude, normal) => {
	expect(normalizeLongitude(longitude)).toBe(normal);
});

test('an area across the date line keeps its wider side, one at the pole ends with the map', () => {
	const box = (latitude: number, latitudeDelta: number, longitude: number) =>
		calculateBBox({ latitude, latitudeDelta, longitude, longitudeDelta: 20 });
	// The area runs from 165 to 185, which is -175. Its western part is 15 degrees wide and its
	// eastern part 5, so the box ends at the date line.
	expect(box(0, 10, 175)).toEqual([165, -5, 179.99999999, 5]);
	expect(box(80, 20, -175)).toEqual([-179.99999999, 70, -165, 85.05112878]);
	expect(box(40, 10, -75)).toEqual([-85, 35, -65, 45]);
});

// Normalized separately, the sides 20 ± 200 would become -180 and -140 and leave a strip of 40
// degrees.
test('an area all around the globe holds every longitude', () => {
	const box = calculateBBox({
		latitude: 0,
		latitudeDelta: 100,
		longitude: 20,
		longitudeDelta: 400,
	});
	expect(isPointWithinBBox(box, [-170, 0]) && isPointWithinBBox(box, [170, 0])).toBe(true);
});

const at = (lat: number, lng: number) => ({ location: { lat, lng } });

test('a region holds its places with a margin, and one place has its surroundings', () => {
	expect(getRegionForObjects([])).toBeUndefined();
	const alone = getRegionForObjects([at(40, -75)]);
	expect(alone).toEqual({
		latitude: 40,
		longitude: -75,
		latitudeDelta: 360 / 4096,
		longitudeDelta: 360 / 4096,
	});
	const region = getRegionForObjects([at(40, -75), at(50, -55), at(45, -60)]);
	expect(region).toMatchObject({ latitude: 45, longitude: -65 });
	// The latitudes span 10 degrees, and the margin factor of 1.1 makes that 11.
	expect(region?.latitudeDelta).toBeCloseTo(11);
});

test('places on both sides of the date line are shown the shorter way round', () => {
	// The narrowest range runs from 179.8 to 180.6. Its middle, 180.2, is normalized to -179.8,
	// and its width of 0.8 grows to 0.88.
	const region = getRegionForObjects([at(-17, 179.8), at(-17, -179.8), at(-16, -179.4)]);
	expect(region?.longitude).toBeCloseTo(-179.8);
	expect(region?.longitudeDelta).toBeCloseTo(0.88);
});

// 1030 / 256 is just above 4, which gives zoom 2. A box without any size would give an infinite
// zoom and is held at 20; a view smaller than one tile would give a negative one and is held at 0.
test.each([
	[[-180, -85.05112878, 180, 85.05112878], 256, 0],
	[[-180, -85.05112878, 180, 85.05112878], 1030, 2],
	[[-74.1, 40.6, -73.9, 40.8], 390, 11],
	[[10, 50, 10, 50], 390, 20],
	[[-180, -85, 180, 85], 100, 0],
] as const)('the box %j fits into a square of %i points at zoom %i', (box, size, zoom) => {
	expect(zoomToFit([...box], { width: size, height: size })).toBe(zoom);
});

test('the edges belong to a box', () => {
	expect(isPointWithinBBox([-85, 35, -65, 45], [-85, 45])).toBe(true);
	expect(isPointWithinBBox([-85, 35, -65, 45], [-64.9, 40])).toBe(false);
});
