/*
 * Draws a car from the side as an SVG, from a table of body and window outlines on a 200 by 100
 * canvas. The shape picks the outlines, and the name seeds the paint, so the two vary
 * independently. For a shape outside the table the result is undefined, which the route in
 * pictures.ts turns into an empty reply.
 */
import type { Shape } from '../cars/fleet';
import { seeded } from '../data/seeded';
import { svg } from './svg';

/** Bodies and windows from the side; the wheels are at x = 48 and 152. */
const bodies: Record<Shape, { body: string; windows: string }> = {
	hatchback: {
		body: 'M20 72c-4-14-2-24 8-28l14-17c3-4 7-6 13-6h48c7 0 11 2 16 6l20 17 34 5c10 2 13 8 13 17 0 4-2 6-6 6z',
		windows: 'M40 44l11-13c2-2 4-3 7-3h22v16zM86 28h16c5 0 8 1 11 4l14 12H86z',
	},
	sedan: {
		body: 'M10 72c-3-10-3-20 6-23l30-4 20-16c4-3 8-4 14-4h32c7 0 11 2 15 5l20 15 32 5c10 2 13 8 13 16 0 4-2 6-6 6z',
		windows: 'M58 45l14-11c3-2 5-3 9-3h12v14zM99 31h13c5 0 8 1 11 3l14 11H99z',
	},
	suv: {
		body: 'M14 72c-4-16-4-32 2-44 3-7 8-11 16-11h84c8 0 12 2 17 7l19 19 26 4c11 2 14 9 14 19 0 4-2 6-6 6z',
		windows: 'M26 42l5-13c1-3 3-4 6-4h25v17zM68 25h26v17H68zM100 25h14c5 0 7 1 10 4l13 13h-37z',
	},
	van: {
		body: 'M10 72V24c0-8 4-12 12-12h106c8 0 13 2 18 8l18 22 16 5c9 2 12 8 12 18 0 5-2 7-6 7z',
		windows: 'M18 40V26c0-4 2-6 6-6h28v20zM58 20h32v20H58zM96 20h30c5 0 8 1 11 5l13 15H96z',
	},
	pickup: {
		body: 'M8 72V46h66V28c0-7 4-11 11-11h32c7 0 11 2 15 6l18 20 28 4c10 2 14 8 14 18 0 5-2 7-6 7z',
		windows: 'M80 43V30c0-4 2-6 6-6h14v19zM106 24h10c5 0 7 1 10 4l13 15h-33z',
	},
};

/**
 * The tyre reaches down to y = 89, just over the shadow's centre at 88, so the car seems to stand
 * on it.
 */
const wheel = (x: number) =>
	`<circle cx="${x}" cy="74" r="15" fill="#1d2733"/><circle cx="${x}" cy="74" r="7" fill="#c9d3da"/>`;

/** Each model has its own colour. */
export function carPicture(shape: string, name: string) {
	// The shape is any string from the address, so it is compared with the table's own keys;
	// indexing directly could also find inherited names such as "constructor".
	const car = Object.entries(bodies).find(([key]) => key === shape)?.[1];
	// Varies just the hue; the fixed saturation and lightness keep the paints equally strong.
	const paint = `hsl(${seeded('paint', name).whole(0, 359)} 45% 48%)`;
	return (
		car &&
		svg(
			200,
			100,
			`<ellipse cx="100" cy="88" rx="92" ry="5" fill="#7d8b96" opacity=".3"/>
			<path d="${car.body}" fill="${paint}"/><path d="${car.windows}" fill="#e4f1f8"/>${wheel(48)}${wheel(152)}`,
		)
	);
}
