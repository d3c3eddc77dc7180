import { type Seeded, seeded } from '../data/seeded';
import { gradient, svg } from './svg';

const width = 640;
const height = 427;

const skies = [
	['#f7b267', '#f4845f', '#5b3a63'],
	['#8ecae6', '#f1faee', '#2a6f97'],
	['#ffafbd', '#ffc3a0', '#6d597a'],
	['#3a4a7c', '#e98a74', '#22264a'],
	['#a8dadc', '#fefae0', '#457b9d'],
	['#7f7fd5', '#f5c6c6', '#3d348b'],
] as const;

function tower(random: Seeded, x: number, wide: number, ground: number, reach: number) {
	const top = ground - reach * random.between(0.35, 1);
	const roof = random.pick([
		`M${x} ${top}h${wide}`,
		`M${x} ${top}l${wide / 2} ${-wide * 0.6}l${wide / 2} ${wide * 0.6}`,
		`M${x} ${top}l${wide * 0.45} -6v-${random.whole(12, 40)}h${wide * 0.1}v40l${wide * 0.45} 6`,
	]);
	return `${roof}V${ground}H${x}z`;
}

function skyline(random: Seeded, ground: number, reach: number) {
	const towers: string[] = [];
	for (let x = -10; x < width; ) {
		const wide = random.between(22, 58);
		towers.push(tower(random, x, wide, ground, reach));
		x += wide * random.between(0.8, 1.25);
	}
	return towers.join('');
}

/** A skyline at its own hour of the day, the same for a city every time. */
export function cityPicture(code: string) {
	const random = seeded('city', code);
	const [top, horizon, shade] = random.pick(skies);
	const ground = 330;
	return svg(
		width,
		height,
		`<defs>${gradient('sky', top, horizon)}${gradient('water', shade, horizon)}</defs>
		<rect width="${width}" height="${height}" fill="url(#sky)"/>
		<circle cx="${random.whole(90, 550)}" cy="${random.whole(80, 220)}" r="${random.whole(26, 46)}" fill="#fff" opacity=".75"/>
		<path d="${skyline(random, ground, 150)}" fill="${shade}" opacity=".35"/>
		<path d="${skyline(random, ground, 210)}" fill="${shade}" opacity=".8"/>
		<rect y="${ground}" width="${width}" height="${height - ground}" fill="url(#water)" opacity=".9"/>
		<path d="M0 ${ground + 24}h${width}M60 ${ground + 48}h420M190 ${ground + 70}h390" stroke="#fff" stroke-width="2" opacity=".25"/>`,
	);
}
