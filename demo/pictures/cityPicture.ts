/*
 * Composes pictures of a city: a sky with sun or moon, stars and clouds, and in front of them one
 * of the scenes from cityScenes.ts. Both exported functions create a random source keyed by their
 * arguments and pass it to draw, which chooses scene and hour and returns the bare drawing.
 * cityPicture shows that drawing whole, while cityView frames a part of it. The source is shared
 * by the steps, so adding or moving a draw changes the values that later steps get.
 */
import { placeOf } from '../data/places';
import { type Seeded, seeded } from '../data/seeded';
import { type Hour, height, scenes, width } from './cityScenes';
import { svg } from './svg';

const hours: readonly Hour[] = [
	{ sky: ['#2f86c9', '#86c5e8', '#e6f4f5'], shade: '#24506e', light: '#ffffff', isDark: false },
	{ sky: ['#5c7fb8', '#f0b79a', '#fde3bd'], shade: '#4b4a70', light: '#fff6e0', isDark: false },
	{ sky: ['#4b3b86', '#dc6f7c', '#fbbd77'], shade: '#33245a', light: '#ffe9b8', isDark: false },
	{ sky: ['#57a3b5', '#b9ddd8', '#f9eed3'], shade: '#2f5d62', light: '#fffbea', isDark: false },
	{ sky: ['#7aa7c7', '#f3c6b3', '#fbe9d2'], shade: '#6a4f63', light: '#fffaf0', isDark: false },
	{ sky: ['#14245a', '#5863a6', '#eba99b'], shade: '#171d45', light: '#ffe3c2', isDark: true },
	{ sky: ['#0a1533', '#1e3566', '#5470a8'], shade: '#0c1530', light: '#eef3ff', isDark: true },
];

/**
 * Derived from the keys of scenes, so a misspelt scene in the table below fails the type check.
 */
type SceneName = keyof typeof scenes;

/** The scenery that these cities are known for. */
const famous: readonly [SceneName, string][] = [
	['metropolis', 'nyc chi ord hkg sha pvg sin dfw atl iah bos tor yto fra kul gru sao mel lon'],
	['harbour', 'sfo oak syd ist lis osl yvr sea opo cpt stl gva rio gig'],
	[
		'beach',
		'lax hnl ogg koa lih mia fll cun sju puj san tpa mco hkt dps nas mbj mle pmi ibz agp goi',
	],
	['mountains', 'den slc zrh yyc anc boi rno asu scl ktm inn pdx bog uio cuz akl zqn kef lim'],
	['canyon', 'phx las tus abq elp'],
	['temples', 'tyo hnd nrt kix osa icn sel bkk pek bjs tpe han cnx'],
];

const dryCountries = 'AE QA SA KW BH OM EG MA TN JO IL DZ IR IQ'.split(' ');

/**
 * Tries the list of known cities first, then the airport's country, continent and latitude. The
 * order matters: a dry country near the equator becomes an oasis, not a beach.
 */
async function sceneOf(code: string, random: Seeded): Promise<SceneName> {
	// Splitting compares whole codes, in lower case as listed; "lax" finds the beach.
	const known = famous.find(([, codes]) => codes.split(' ').includes(code));
	if (known) return known[0];
	const [airport] = (await placeOf(code))?.airports ?? [];
	// A place without airports, or no place at all, still gets a picture.
	if (!airport) return 'metropolis';
	if (dryCountries.includes(airport.countryCode)) return 'oasis';
	if (airport.continent === 'EU') return 'oldTown';
	if (Math.abs(airport.latitude) < 24) return 'beach';
	return random.pick(['metropolis', 'oldTown', 'mountains', 'harbour']);
}

const cloud = (random: Seeded) => {
	const [x, y, size] = [random.whole(0, width), random.whole(40, 170), random.whole(26, 60)];
	// The three curves span 3 sizes and end at their starting height, so closing the path gives a
	// flat base: size 40 makes a cloud 120 wide.
	return `<path d="M${x} ${y}q${size * 0.3} -${size * 0.7} ${size} -${size * 0.5}q${size * 0.5} -${size * 0.6} ${size * 1.2} 0q${size * 0.8} 0 ${size * 0.8} ${size * 0.5}z"/>`;
};

/** A city at its own time of day. */
export async function cityPicture(code: string) {
	const { drawing } = await draw(code, seeded('city', code));
	return svg(width, height, drawing);
}

/** Which part of a drawing is shown: stories fill a phone's screen, activities are square. */
const cuts = {
	story: { x: 180, y: -90, width: 280, height: 600 },
	activity: { x: 110, y: 5, width: 420, height: 420 },
};

/** One of many pictures of a city. */
export async function cityView(code: string, view: string) {
	// The view is part of the key, so one city's views can differ in scene and hour as well as in
	// details.
	const { drawing, hour } = await draw(code, seeded('view', code, view));
	const cut = cuts[view.startsWith('activity') ? 'activity' : 'story'];
	// The story cut begins 90 units above the drawing and ends 83 below it. The two plain
	// rectangles fill those strips with the sky's top colour and the shade, and the gradient hides
	// the lower seam: it starts at 427 + 90 - 80 = 437 and covers the drawing's last 80 units plus
	// one.
	return svg(
		cut.width,
		cut.height,
		`<rect width="100%" height="100%" fill="${hour.shade}"/><rect width="100%" height="50%" fill="${hour.sky[0]}"/>
		<g transform="translate(${-cut.x} ${-cut.y})">${drawing}</g>
		<defs><linearGradient id="end" x2="0" y2="1"><stop stop-color="${hour.shade}" stop-opacity="0"/><stop offset="1" stop-color="${hour.shade}"/></linearGradient></defs>
		<rect y="${height - cut.y - 80}" width="100%" height="81" fill="url(#end)"/>`,
	);
}

async function draw(code: string, random: Seeded) {
	const scene = await sceneOf(code, random);
	const hour = random.pick(hours);
	const { sky, light, isDark } = hour;
	// At night the disc stays higher, at 120 or above, and is drawn smaller.
	const [x, y] = [random.whole(90, 550), random.whole(60, isDark ? 120 : 190)];
	const stars = Array.from(
		{ length: isDark ? 40 : 0 },
		() => `M${random.whole(0, width)} ${random.whole(0, 190)}h0`,
	);
	const drawing = `<defs><linearGradient id="sky" x2="0" y2="1"><stop stop-color="${sky[0]}"/><stop offset=".45" stop-color="${sky[1]}"/><stop offset=".8" stop-color="${sky[2]}"/></linearGradient><radialGradient id="glow"><stop stop-color="${light}" stop-opacity=".7"/><stop offset="1" stop-color="${light}" stop-opacity="0"/></radialGradient></defs>
		<rect width="${width}" height="${height}" fill="url(#sky)"/>
		<path d="${stars.join('')}" stroke="#fff" stroke-width="2" stroke-linecap="round" opacity=".7"/>
		<circle cx="${x}" cy="${y}" r="130" fill="url(#glow)"/><circle cx="${x}" cy="${y}" r="${isDark ? 18 : 30}" fill="${light}"/>
		<g fill="${light}" opacity="${isDark ? 0.14 : 0.55}">${cloud(random)}${cloud(random)}${cloud(random)}</g>
		${scenes[scene](random, hour)}`;
	return { drawing, hour };
}
