/*
 * Checks a line whose shortest route crosses the date line.
 */
import { greatCircle } from './greatCircle';

const tokyo = { latitude: 35.8, longitude: 140.4 };
const losAngeles = { latitude: 33.9, longitude: -118.4 };

test('a line across the Pacific continues beyond the date line and bends to the north', () => {
	const line = greatCircle(tokyo, losAngeles);
	// Of the 65 points, index 32 is the middle one.
	const [start = [], middle = [], end = []] = [line[0], line[32], line.at(-1)];
	expect(start[0]).toBeCloseTo(140.4);
	expect(end[0]).toBeCloseTo(360 - 118.4);
	expect(middle[0]).toBeGreaterThan(180);
	expect(middle[1]).toBeGreaterThan(45);
	// A jump back by 360 degrees at the date line would show up here as a huge step.
	const steps = line.slice(1).map(([longitude = 0], index) => longitude - (line[index]?.[0] ?? 0));
	expect(Math.max(...steps.map(Math.abs))).toBeLessThan(5);
});
