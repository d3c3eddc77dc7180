import { seeded } from '../data/seeded';
import { svg } from './svg';

/** A partner's name as it might write it on its shop. */
export function partnerLogo(name: string) {
	const hue = seeded('logo', name).whole(0, 359);
	const [first = '', ...others] = name.split(' ');
	const size = name.length > 11 ? 24 : 30;
	return svg(
		200,
		100,
		`<rect width="200" height="100" rx="12" fill="#fff"/>
		<text x="100" y="59" text-anchor="middle" font-family="Arial,sans-serif" font-size="${size}" fill="#2b3a47"><tspan font-weight="700" fill="hsl(${hue} 65% 42%)">${first}</tspan> ${others.join(' ')}</text>`,
	);
}
