/*
 * Builds small vector drawings as plain path data. A local helper gives each one a grid that
 * starts at 0, 0 and a default height equal to the grid's, so at that height one grid unit is one
 * point on the screen. Parts are painted in list order, so rims and grounds come first; a part
 * with `fill` keeps its colour, and one without takes the tint. Star rows and panels are functions
 * that build a new shape per call, while the other drawings are constants made at import.
 */
import { Colors } from '../theme/Colors';
import type { Shape } from './PictureSource';

/**
 * `height` serves twice, as the grid's height and as the default height on the screen. A drawing
 * that needs a different default can't be made with this helper.
 */
const shape = (width: number, height: number, ...parts: Shape['parts']): Shape => ({
	box: [0, 0, width, height],
	height,
	parts,
});

/** One to five stars in a row; half a star is cut vertically. */
export function stars(count: number): Shape {
	// A star is 12 wide, and `x` is the left edge of its cell. Only the `M` and `L` points are
	// absolute, so only they need `x`.
	const full = (x: number) =>
		`M${x + 6} .4l1.7 3.6 3.9.5-2.9 2.7.8 3.9-3.5-1.9-3.5 1.9.8-3.9L${x + 0.4} 4.5l3.9-.5z`;
	// Follows the left outline of `full`, but drops straight down from the tip at `x + 6` to the
	// notch at 9.2. Change both paths together.
	const half = (x: number) => `M${x + 6} .4v8.8l-3.5 1.9.8-3.9L${x + 0.4} 4.5l3.9-.5z`;
	// For 3.5, three whole stars start at 0, 13 and 26, the half one starts at 39, and the width
	// is 4 * 13 - 1 = 51. The 1 taken off is the gap after the last star.
	const whole = Math.floor(count);
	const paths = Array.from({ length: whole }, (_, index) => full(index * 13));
	// Any fraction gives a half star: 3.2 looks the same as 3.5.
	if (count > whole) paths.push(half(whole * 13));
	// A single path without a fill, so the whole row takes one tint. Half a star still takes up a
	// full cell.
	return shape(Math.ceil(count) * 13 - 1, 12, { d: paths.join('') });
}

/** A map pin. Its white rim keeps it visible on any background. */
const pinBody = [
	{ d: 'M14 0a14 14 0 0 1 14 14c0 10-14 22-14 22S0 24 0 14A14 14 0 0 1 14 0z', fill: Colors.white },
	{
		d: 'M14 2a12 12 0 0 1 12 12c0 8-9.5 16.8-12 19.2C11.5 30.8 2 22 2 14A12 12 0 0 1 14 2z',
	},
];

/**
 * The dot comes last, so that it lies on the tinted body. It is centred on 14, 14, the middle of
 * the round head.
 */
export const pin = shape(28, 36, ...pinBody, {
	d: 'M14 9a5 5 0 0 1 0 10a5 5 0 0 1 0-10z',
	fill: Colors.white,
});

/** A pin with room for a letter. */
export const plainPin = shape(28, 36, ...pinBody);

/**
 * The middle circle runs against the direction of the other two, which cuts it out of the outer
 * one. What remains is a ring from radius 8 to 11 and a dot of radius 4.
 */
export const target = shape(24, 24, {
	d: 'M12 1a11 11 0 0 1 0 22a11 11 0 0 1 0-22zM12 4a8 8 0 0 0 0 16a8 8 0 0 0 0-16zM12 8a4 4 0 0 1 0 8a4 4 0 0 1 0-8z',
});

/** The background of a map button; a "top" and a "bottom" one form a single panel. */
export const panel = (place: 'top' | 'bottom' | 'single') =>
	shape(52, 52, {
		d: {
			top: 'M0 52V8a8 8 0 0 1 8-8h36a8 8 0 0 1 8 8v44z',
			bottom: 'M0 0h52v44a8 8 0 0 1-8 8H8a8 8 0 0 1-8-8z',
			single: 'M8 0h36a8 8 0 0 1 8 8v36a8 8 0 0 1-8 8H8a8 8 0 0 1-8-8V8a8 8 0 0 1 8-8z',
		}[place],
	});

/**
 * A circle around 14, 14, drawn as two half arcs because an arc that ends where it starts isn't
 * drawn at all.
 */
const disc = (radius: number) =>
	`M14 ${14 - radius}a${radius} ${radius} 0 0 1 0 ${2 * radius}a${radius} ${radius} 0 0 1 0-${2 * radius}z`;

/**
 * The tint only reaches the middle disc. The larger one below it shows as a rim 1 unit wide.
 */
export const knob = shape(
	28,
	28,
	{ d: disc(14), fill: Colors.border },
	{ d: disc(13) },
	{ d: disc(5), fill: Colors.clearBlueTwo },
);

export const paperStrip = shape(8, 22, {
	d: 'M1 0h6a1 1 0 0 1 1 1v20a1 1 0 0 1-1 1H1a1 1 0 0 1-1-1V1a1 1 0 0 1 1-1z',
});

/** The rays and sounds around the bell on the screen that asks for notifications. */
export const rays = shape(120, 120, {
	d: 'M106 59L118 59L118 62L106 62zM101 82L111 88L109 90L99 84zM84 99L90 109L88 111L82 101zM62 106L62 118L59 118L59 106zM38 101L32 111L30 109L36 99zM21 84L11 90L9 88L19 82zM14 62L2 62L2 59L14 59zM19 38L9 32L11 30L21 36zM36 21L30 11L32 9L38 19zM58 14L58 2L61 2L61 14zM82 19L88 9L90 11L84 21zM99 36L109 30L111 32L101 38z',
});
export const soundLeft = shape(12, 28, {
	d: 'M11 4.5C6 9 6 19 11 23.5l-1.5 2C3 20 3 8 9.5 2.5z',
});
/**
 * The mirror image of `soundLeft`: each x becomes 12 - x, so 11 turns into 1. Change the two
 * together.
 */
export const soundRight = shape(12, 28, {
	d: 'M1 4.5C6 9 6 19 1 23.5l1.5 2C9 20 9 8 2.5 2.5z',
});

/** Keeps its four colours regardless of the tint. */
export const googleG = shape(
	24,
	24,
	{ d: 'M2 7.4a11 11 0 0 1 18.2-2.8L17.1 7.5A6.8 6.8 0 0 0 5.8 9.1z', fill: '#EA4335' },
	{ d: 'M2.5 17.5A11 11 0 0 1 2 7.4l3.8 1.7a6.8 6.8 0 0 0 .3 6.3z', fill: '#FBBC05' },
	{ d: 'M19.4 20.2a11 11 0 0 1-16.9-2.7l3.6-2.1a6.8 6.8 0 0 0 10.5 1.7z', fill: '#34A853' },
	{
		d: 'M12 9.9h10.8a11 11 0 0 1-3.4 10.3l-2.8-3.1a6.8 6.8 0 0 0 1.8-3H12z',
		fill: '#4285F4',
	},
);

/** The badge of the booking guarantee. */
export const shieldBadge = shape(
	24,
	24,
	{ d: 'M12 1l9 3.5v7C21 17.5 17 21.5 12 23.5 7 21.5 3 17.5 3 11.5v-7z' },
	{ d: 'M12 1l9 3.5v7C21 17.5 17 21.5 12 23.5z', fill: Colors.black, opacity: 0.12 },
	{ d: 'M10.8 16.2L7 12.4l1.5-1.5 2.3 2.3 4.7-4.7L17 10z', fill: Colors.white },
);

/** The icon for an itinerary with several airlines. */
export const twoPlanes = shape(
	25,
	20,
	{
		d: 'M11.79 11.29a0.44 0.44 0 0 1-0.11 0.46l-1.31 1.31a0.44 0.44 0 0 1-0.31 0.13 0.39 0.39 0 0 1-0.04 0 0.44 0.44 0 0 1-0.32-0.19l-2.41-3.62-1.16 1.16v1.34a0.44 0.44 0 0 1-0.13 0.3s-0.77 0.77-0.87 0.87a0.43 0.43 0 0 1-0.15 0.11 0.44 0.44 0 0 1-0.57-0.24l-0.01-0.01-0.8-2.01-2.01-0.81a0.44 0.44 0 0 1-0.15-0.71l0.87-0.88a0.44 0.44 0 0 1 0.32-0.12h1.33l1.16-1.17-3.61-2.41a0.44 0.44 0 0 1-0.07-0.67l1.31-1.32a0.44 0.44 0 0 1 0.46-0.1l4.7 1.71 1.73-1.72a1.53 1.53 0 0 1 2.16 2.16l-1.72 1.73z',
		opacity: 0.5,
	},
	{
		d: 'M22.29 16.29a0.44 0.44 0 0 1-0.11 0.46l-1.31 1.31a0.44 0.44 0 0 1-0.31 0.13 0.39 0.39 0 0 1-0.04 0 0.44 0.44 0 0 1-0.32-0.2l-2.41-3.61-1.16 1.16v1.34a0.44 0.44 0 0 1-0.13 0.3s-0.77 0.77-0.87 0.87a0.43 0.43 0 0 1-0.15 0.11 0.44 0.44 0 0 1-0.57-0.24l-0.01-0.01-0.8-2.01-2.01-0.81a0.44 0.44 0 0 1-0.15-0.71l0.87-0.88a0.44 0.44 0 0 1 0.32-0.12h1.33l1.16-1.17-3.61-2.41a0.44 0.44 0 0 1-0.07-0.67l1.31-1.32a0.44 0.44 0 0 1 0.46-0.1l4.7 1.71 1.73-1.72a1.53 1.53 0 0 1 2.16 2.16l-1.72 1.73z',
	},
);
