/*
 * Draws a logo of 200 by 100 from a partner's name, in one or two lines, with a hue seeded by that
 * name.
 */
import { seeded } from '../data/seeded';
import { svg } from './svg';

/** A partner's name as it might write it on its shop. */
export function partnerLogo(name: string) {
	const hue = seeded('logo', name).whole(0, 359);
	// Further words share the lower line; without them, the first moves down from 45 to 63.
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
