import { MapHelpers } from './MapHelpers';

const { normalizeLongitude, calculateBBox, isPointWithinBBox } = MapHelpers;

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
	expect(box(0, 10, 175)).toEqual([165, -5, 179.99999999, 5]);
	expect(box(80, 20, -175)).toEqual([-179.99999999, 70, -165, 85.05112878]);
	expect(box(40, 10, -75)).toEqual([-85, 35, -65, 45]);
});

test('the edges belong to a box', () => {
	expect(isPointWithinBBox([-85, 35, -65, 45], [-85, 45])).toBe(true);
	expect(isPointWithinBBox([-85, 35, -65, 45], [-64.9, 40])).toBe(false);
});
