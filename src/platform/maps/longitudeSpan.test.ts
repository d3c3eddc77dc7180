/*
 * Checks when a span crosses the date line: -74 and 140 are 214 apart, but only 146 once -74
 * counts as 286.
 */
import { longitudeSpan } from './longitudeSpan';

test.each([
	{ name: 'one place', longitudes: [-74], span: [-74, -74] },
	{
		name: 'places all around the world, in any order',
		longitudes: [-74, 151, 2],
		span: [-74, 151],
	},
	{ name: 'places on both sides of the date line', longitudes: [-74, 140], span: [140, 286] },
])('$name', ({ longitudes, span }) => {
	expect(longitudeSpan(longitudes)).toEqual(span);
});
