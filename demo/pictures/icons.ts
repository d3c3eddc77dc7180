/*
 * Makes SVG pictures as text and hands them to `svg`, which wraps them in a reply. Airline tiles
 * take their colour from the airline table, logos get a hue seeded by the name, and place hints
 * use a fixed drawing or, failing that, two letters.
 */
import { airlines } from '../data/airlines';
import { seeded } from '../data/seeded';
import { svg } from './svg';

/**
 * Font size by the length of the code. Other lengths get 22 in `airlineIcon`, so three letters are
 * set smaller to fit the tile.
 */
const initialsSize: Record<number, number> = { 1: 34, 2: 30 };

/** A tail fin in the airline's colour. */
export function airlineIcon(code: string) {
	// An unlisted code still gets a tile, in grey.
	const { color } = airlines[code] ?? { color: '#5c6b7a' };
	return svg(
		64,
		64,
		`<rect width="64" height="64" rx="14" fill="${color}"/>
		<path d="M64 0v64H18C38 52 50 30 52 0z" fill="#fff" opacity=".16"/>
		<text x="31" y="43" text-anchor="middle" font-family="Arial,sans-serif" font-weight="700" font-size="${initialsSize[code.length] ?? 22}" fill="#fff">${code}</text>`,
	);
}

/** A partner's name as a logo. */
export function partnerLogo(name: string) {
	// Degrees on the colour wheel, where 360 would be 0 again.
	const hue = seeded('logo', name).whole(0, 359);
	// "Blue Sky Travel" puts "Blue" at 45 and "Sky Travel" at 83. A single word sits at 63, with
	// an empty second line.
	const [first = '', ...others] = name.split(' ');
	const line = (text: string, y: number, look: string) =>
		`<text x="100" y="${y}" text-anchor="middle" font-family="Arial,sans-serif" font-size="38" ${look}>${text}</text>`;
	return svg(
		200,
		100,
		`<rect width="200" height="100" rx="12" fill="#fff"/>
		${line(first, others.length > 0 ? 45 : 63, `font-weight="700" fill="hsl(${hue} 65% 42%)"`)}
		${line(others.join(' '), 83, 'fill="#2b3a47"')}`,
	);
}

/**
 * The keys are the names that `hintIcon` receives; the paths are drawn for its 80 by 80 canvas.
 */
const drawings: Record<string, string> = {
	plane:
		'<path d="M68 40c0-3-3-5-6-5H47L33 12h-6l7 23H21l-5-7h-5l4 12-4 12h5l5-7h13l-7 23h6l14-23h15c3 0 6-2 6-5z" fill="#5c6b7a"/>',
	city: '<path d="M10 70V34h18v36zM32 70V12h22v58zM58 70V28h14v42z" fill="#5c6b7a"/><path d="M38 22h4v6h-4zm8 0h4v6h-4zm-8 12h4v6h-4zm8 0h4v6h-4zm-8 12h4v6h-4zm8 0h4v6h-4zM16 42h5v6h-5zm0 12h5v6h-5z" fill="#fff"/>',
	country:
		'<path d="M18 8v64" stroke="#5c6b7a" stroke-width="5" stroke-linecap="round"/><path d="M20 12c14-7 22 7 40 0v30c-18 7-26-7-40 0z" fill="#1a86b8"/>',
	world:
		'<g fill="none" stroke="#1a86b8" stroke-width="4"><circle cx="40" cy="40" r="30"/><ellipse cx="40" cy="40" rx="13" ry="30"/><path d="M10 40h60M15 24h50M15 56h50"/></g>',
};

/**
 * "europe" becomes "EU".
 */
const letters = (name: string) =>
	`<rect x="4" y="14" width="72" height="52" rx="10" fill="#1a86b8"/><text x="40" y="50" text-anchor="middle" font-family="Arial,sans-serif" font-weight="700" font-size="28" fill="#fff">${name.slice(0, 2).toUpperCase()}</text>`;

/** The small pictures beside suggested places; continents show two letters. */
export const hintIcon = (name: string) => svg(80, 80, drawings[name] ?? letters(name));
