import { svg } from './svg';

const plane =
	'M62 40c0-3-3-5-6-5H41L27 12h-6l7 23H15l-5-7H5l4 12-4 12h5l5-7h13l-7 23h6l14-23h15c3 0 6-2 6-5z';

/** The small pictures beside suggested places: a plane, a globe, or the letters of a country or continent. */
export function hintIcon(name: string) {
	if (name === 'plane')
		return svg(80, 80, `<path d="${plane}" transform="translate(6)" fill="#5c6b7a"/>`);
	if (name === 'world') {
		return svg(
			80,
			80,
			'<g fill="none" stroke="#1a86b8" stroke-width="4"><circle cx="40" cy="40" r="30"/><ellipse cx="40" cy="40" rx="13" ry="30"/><path d="M10 40h60M15 24h50M15 56h50"/></g>',
		);
	}
	return svg(
		80,
		80,
		`<rect x="4" y="14" width="72" height="52" rx="10" fill="#1a86b8"/><text x="40" y="50" text-anchor="middle" font-family="Arial,sans-serif" font-weight="700" font-size="28" fill="#fff">${name.slice(0, 2).toUpperCase()}</text>`,
	);
}
