/*
 * Draws eight kinds of scenery as SVG fragments for one canvas. cityPicture.ts picks a scene by
 * its key and calls it with a random source and the hour, after painting the sky. Later shapes
 * cover earlier ones, so a scene goes roughly from the distance to the foreground, and mix fades
 * far things towards a sky colour. Some helpers, such as towers and firs, return bare path data
 * that path must wrap with a colour; others, such as peak and palm, return finished elements.
 */
import type { Seeded } from '../data/seeded';
import { gradient } from './svg';

/**
 * The scenes hold many fixed coordinates made for this size, so changing it means redrawing them.
 */
export const width = 640;
export const height = 427;

/** The colours of a time of day. */
export interface Hour {
	/** From top to horizon. */
	sky: readonly [string, string, string];
	/** For silhouettes against the light. */
	shade: string;
	/** For sun, moon and lit surfaces. */
	light: string;
	/**
	 * Dims surfaces and lights windows in the scenes; cityPicture.ts also uses it for the stars
	 * and the moon.
	 */
	isDark: boolean;
}

type Scene = (random: Seeded, hour: Hour) => string;

/** Blends two colours, for the haze over distant things. */
function mix(one: string, other: string, share: number) {
	// Reads two hex digits, so both colours must be written as #rrggbb; a short form such as #fff
	// would give NaN.
	const part = (color: string, at: number) => Number.parseInt(color.slice(at, at + 2), 16);
	// A share of 0 keeps the first colour and 1 gives the other. Half of #000000 and #ffffff is
	// 127.5 per channel, rounded to 128, hence #808080. The padding keeps small values at two
	// digits, 8 as "08".
	const parts = [1, 3, 5].map((at) =>
		Math.round(part(one, at) + (part(other, at) - part(one, at)) * share)
			.toString(16)
			.padStart(2, '0'),
	);
	return `#${parts.join('')}`;
}

const path = (d: string, fill: string, more = '') => `<path d="${d}" fill="${fill}"${more}/>`;

const several = (count: number, draw: (index: number) => string) =>
	Array.from({ length: count }, (_, index) => draw(index)).join('');

/** Repeats a drawing from the left edge to the right; each call returns its own width. */
function along(draw: (x: number) => { drawing: string; wide: number }) {
	let drawings = '';
	// Starts and ends 20 units outside the canvas, so that no gap shows at the edges. The width
	// returned by draw must be above zero, or the loop would not end.
	for (let x = -20; x < width + 20; ) {
		const { drawing, wide } = draw(x);
		drawings += drawing;
		x += wide;
	}
	return drawings;
}

function water(random: Seeded, { sky: [, middle, low], shade, light }: Hour, top: number) {
	const glints = several(14, () => {
		// The power crowds the glints towards the horizon: a draw of 0.5 becomes about 0.33, so
		// with the top at 338 the glint lies near 373 instead of 388.
		const y = top + 6 + random.next() ** 1.6 * (height - top);
		return `M${random.whole(-20, width)} ${y.toFixed()}h${random.whole(20, 120)}`;
	});
	return `<defs>${gradient('water', mix(middle, low, 0.4), mix(shade, middle, 0.45))}</defs>
		<rect y="${top}" width="${width}" height="${height - top}" fill="url(#water)"/>
		<path d="${glints}" stroke="${light}" stroke-width="2" stroke-linecap="round" opacity=".4"/>`;
}

/** Skyscrapers, the highest near the middle. */
function towers(random: Seeded, ground: number, reach: number) {
	const middle = random.between(0.3, 0.7) * width;
	return along((x) => {
		const wide = random.whole(20, 46);
		// From 0 at the skyline's middle to 1 at 384 units or more away from it.
		const fromMiddle = Math.min(1, Math.abs(x + wide / 2 - middle) / (width * 0.6));
		// With ground 338 and reach 236, the highest draw gives a top of 102 in the middle but 272
		// far out, where 28% of the height remains.
		const top = Math.round(ground - reach * random.between(0.4, 1) * (1 - fromMiddle * 0.72));
		// Each outline climbs from the lower left corner and ends exactly one width to the right,
		// so that the V and z below can close it. The plain flat roof is listed twice to make it
		// twice as likely; the others are stepped, slanted and topped by a mast.
		const roof = random.pick([
			`v${top - ground}h${wide}`,
			`v${top - ground}h${wide}`,
			`v${top - ground + 14}h6v-14h${wide - 12}v14h6`,
			`v${top - ground}l${wide} -${wide / 3}`,
			`v${top - ground + 10}l${wide / 2 - 2} -10v-34h4v34l${wide / 2 - 2} 10`,
		]);
		// The extra 0 to 9 units leave an occasional gap between neighbours.
		return { drawing: `M${x} ${ground}${roof}V${ground}z`, wide: wide + random.pick([0, 1, 3, 9]) };
	});
}

const metropolis: Scene = (random, hour) => {
	const { sky, shade, light, isDark } = hour;
	const ground = 338;
	// Kept in a constant because it is used three times, for walls, windows and reflection. A
	// second call to towers would give another skyline, and the three would not match.
	const front = towers(random, ground, 236);
	// One tile of windows, five across and six down: index 7 is column 2 of row 1, at x = 22 and y
	// = 17. Unlit cells stay empty, and the tile repeats over the towers as a pattern.
	const lit = several(30, (index) =>
		random.chance(isDark ? 0.5 : 0.2)
			? `M${4 + (index % 5) * 9} ${5 + Math.floor(index / 5) * 12}h4v6h-4z`
			: '',
	);
	return `<defs><pattern id="windows" width="45" height="72" patternUnits="userSpaceOnUse">${path(lit, isDark ? '#ffd98a' : light)}</pattern></defs>
		${path(towers(random, ground, 190), mix(shade, sky[2], 0.7))}
		${path(towers(random, ground, 220), mix(shade, sky[2], 0.42))}
		${path(front, shade)}${path(front, 'url(#windows)', ` opacity="${isDark ? 0.9 : 0.3}"`)}
		${water(random, hour, ground)}
		${path(front, shade, ` opacity=".3" transform="matrix(1 0 0 -.35 0 ${ground * 1.35})"`)}`;
};

const harbour: Scene = (random, hour) => {
	const { sky, shade, light } = hour;
	const [sea, deck] = [322, 282];
	const [left, right] = [random.whole(70, 240), random.whole(410, 560)];
	const pylon = (x: number) =>
		`M${x - 7} ${sea + 12}V128h14V${sea + 12}zM${x - 12} ${deck}h24v10h-24z`;
	// The main cable, a quadratic curve whose control point lies at 414 for a deck at 282. Its
	// lowest point is therefore (134 + 2 * 414 + 134) / 4 = 274, just above the deck.
	const dip = (from: number, to: number) =>
		`M${from} 134Q${(from + to) / 2} ${deck * 2 - 150} ${to} 134`;
	const hangers = several(40, (index) => {
		const x = left + ((right - left) * (index + 0.5)) / 40;
		const part = (index + 0.5) / 40;
		// Follows the same curve as dip, written as a formula: in the middle 134 + 140 = 274. The
		// 142 here and the 150 in dip belong together; changing one alone would detach the hangers
		// from the cable.
		return `M${x.toFixed()} ${deck}V${(134 + 4 * part * (1 - part) * (deck - 142)).toFixed()}`;
	});
	const steel = mix(
		random.pick(['#c8452f', '#dfe6ea', '#5f7f74']),
		shade,
		hour.isDark ? 0.45 : 0.15,
	);
	return `${path(`M-10 ${sea}q90-120 210-40t190-30 260 70z`, mix(shade, sky[2], 0.66))}
		${path(towers(random, sea, 110), mix(shade, sky[2], 0.48))}
		${water(random, hour, sea)}
		<g stroke="${steel}" fill="none"><path d="${dip(left, right)}M${left} 134L-30 ${deck}M${right} 134L${width + 30} ${deck}" stroke-width="5"/><path d="${hangers}" stroke-width="1.5"/><path d="M0 ${deck}h${width}" stroke-width="9"/></g>
		${path(pylon(left) + pylon(right), steel)}
		${sail(random.whole(230, 400), 372, 1.3, light, shade)}`;
};

/**
 * Shapes are laid out around the origin, so that scaling does not move the boat away from x and y.
 */
const sail = (x: number, y: number, size: number, light: string, shade: string) =>
	`<g transform="translate(${x} ${y}) scale(${size})">${path('M2-44V-6h26zM-2-36V-6h-18z', light)}${path('M-24-3h54l-9 11h-36z', shade)}</g>`;

function palm(random: Seeded, x: number, ground: number, high: number, shade: string) {
	const [lean, top] = [random.whole(-46, 46), ground - high];
	// Goes out to the tip on one curve and back on a flatter one, which leaves a thin, drooping
	// blade.
	const leaf = (dx: number, dy: number) =>
		`M${x + lean} ${top}q${dx * 0.5} ${dy - 22} ${dx} ${dy}q${-dx * 0.45} ${-dy * 0.35 - 6} ${-dx} ${-dy}z`;
	const leaves = [
		[-74, 26],
		[-56, -12],
		[-26, -34],
		[28, -36],
		[58, -10],
		[74, 28],
		[-44, 52],
		[46, 50],
	].map(([dx = 0, dy = 0]) => leaf((dx * high) / 190, (dy * high) / 190));
	return `<path d="M${x} ${ground}Q${x + lean * 0.2} ${top + high / 2} ${x + lean} ${top}" stroke="${shade}" stroke-width="${high / 22}" fill="none"/>${path(leaves.join(''), shade)}`;
}

const beach: Scene = (random, hour) => {
	const { sky, shade, light, isDark } = hour;
	const sea = 246;
	const sand = mix('#f3dcae', shade, isDark ? 0.5 : 0.06);
	// With 1 the palms stand on the right, with 0 on the left. The island and the parasol use it
	// too, to keep to the other side.
	const side = random.pick([0, 1]);
	const palms = [70, 150, 20].map((x, index) =>
		palm(random, side ? width - x : x, 400 + index * 6, random.whole(190, 290), shade),
	);
	const color = random.pick(['#e4572e', '#f3a712', '#1f8a8a', '#d1495b']);
	const x = side ? random.whole(150, 300) : random.whole(350, 500);
	return `${path(`M${side ? -20 : 300} ${sea}q90-${random.whole(50, 120)} 190-30t170 30z`, mix(shade, sky[2], 0.5))}
		${water(random, hour, sea)}
		${sail(random.whole(220, 420), 284, 0.8, light, shade)}
		${path(`M0 ${height}V${side ? 372 : 330}Q320 ${random.whole(320, 372)} ${width} ${side ? 330 : 372}V${height}z`, light, ' opacity=".75"')}
		${path(`M0 ${height}V${side ? 380 : 338}Q320 ${random.whole(336, 384)} ${width} ${side ? 338 : 380}V${height}z`, sand)}
		<path d="M${x} 404l10-74" stroke="${light}" stroke-width="4"/>${path(`M${x - 42} 338q52-66 104 14z`, mix(color, shade, isDark ? 0.4 : 0))}
		${palms.join('')}`;
};

/** A mountain, lit from the left, with snow on its top. */
function peak(x: number, ground: number, high: number, wide: number, rock: string, snow: string) {
	const top = ground - high;
	// A point on the mountain's edge, as a share of the way down; negative shares lie on the left.
	// For a peak 200 high on ground 330, a share of 0.3 gives y = 130 + 60 = 190, where the snow
	// ends.
	const at = (part: number) =>
		`${(x + wide * part).toFixed()} ${(top + high * Math.abs(part)).toFixed()}`;
	const zigzag = `L${at(0.3)}L${x + wide * 0.16} ${top + high * 0.24}L${x + wide * 0.05} ${top + high * 0.38}L${x - wide * 0.08} ${top + high * 0.24}L${at(-0.3)}z`;
	// The wide argument is half of the base. The last path darkens the right flank, over rock and
	// snow alike.
	return `${path(`M${x - wide} ${ground}L${x} ${top}L${x + wide} ${ground}z`, rock)}
		${path(`M${x} ${top}${zigzag}`, snow)}
		${path(`M${x} ${top}L${x + wide} ${ground}H${x + wide * 0.1}L${x + wide * 0.16} ${top + high * 0.5}z`, '#0b1a33', ' opacity=".2"')}`;
}

const firs = (random: Seeded, ground: number, high: number) =>
	along((x) => {
		const tall = high * random.between(0.5, 1);
		// A tree is 0.7 times as wide as it is tall. The next one starts after 0.3 to 0.9 of the
		// height, so most overlap into a wood.
		const tree = `M${x} ${ground}l${tall * 0.25} ${-tall * 0.45}h${-tall * 0.08}l${tall * 0.18} ${-tall * 0.55}l${tall * 0.18} ${tall * 0.55}h${-tall * 0.08}l${tall * 0.25} ${tall * 0.45}z`;
		return { drawing: tree, wide: tall * random.between(0.3, 0.9) };
	});

const mountains: Scene = (random, hour) => {
	const { sky, shade, light } = hour;
	const shore = 330;
	// Gives each peak its own slot and moves it within the slot's middle: with four peaks a slot
	// is 160 wide, and the first stands between 32 and 128. A higher far means more haze, with
	// half as much on the snow.
	const row = (count: number, high: number, far: number) =>
		several(count, (index) =>
			peak(
				((index + random.between(0.2, 0.8)) * width) / count,
				shore,
				high * random.between(0.65, 1),
				random.whole(130, 210),
				mix(shade, sky[1], far),
				mix(light, sky[1], far * 0.5),
			),
		);
	const wood = mix('#274a3c', shade, 0.45);
	return `${row(4, 250, 0.6)}${row(3, 190, 0.34)}
		${water(random, hour, shore)}
		${path(firs(random, shore + 4, 44), mix(wood, sky[2], 0.2))}
		${path(`M0 ${height}V396q160-34 330 0t310-8V${height}z${firs(random, 412, 100)}`, wood)}`;
};

/** A ridge of sand with a lit and a dark side. */
function dune(random: Seeded, y: number, lit: string, dark: string) {
	const crest = random.whole(160, 480);
	const top = y - random.whole(30, 70);
	return `${path(`M0 ${height}V${y}Q${crest * 0.6} ${y} ${crest} ${top}Q${crest + 120} ${y + 10} ${width} ${y - 12}V${height}z`, lit)}
		${path(`M${crest} ${top}Q${crest + 120} ${y + 10} ${width} ${y - 12}V${height}H${crest - 60}Q${crest + 70} ${y + 50} ${crest} ${top}z`, dark)}`;
}

const oasis: Scene = (random, hour) => {
	const { sky, shade, light } = hour;
	const town = 300;
	// The inner mix sets the sand for day or night, the outer one adds haze for distance.
	const sand = (far: number) => mix(mix('#e2a45f', shade, hour.isDark ? 0.5 : 0.12), sky[2], far);
	const x = random.whole(180, 420);
	const minaret = (at: number, high: number) =>
		`M${at - 6} ${town}v-${high}h-4v-7h4v-22q6-16 12 0v22h4v7h-4v${high}z`;
	// The wide argument is half the width, and the cap adds 1.5 times that. The large dome thus
	// ends at 300 - 46 - 66 = 188, and the spire drawn from 192 overlaps its tip.
	const dome = (at: number, wide: number, high: number) =>
		`M${at - wide} ${town}v-${high}q-6-${wide} ${wide} -${wide * 1.5}q${wide + 6} ${wide * 0.5} ${wide} ${wide * 1.5}v${high}z`;
	const houses = along((at) => {
		const wide = random.whole(24, 60);
		return { drawing: `M${at} ${town + 6}v-${random.whole(10, 44)}h${wide}v60z`, wide };
	});
	return `${path(towers(random, town, 150), mix(shade, sky[2], 0.72))}
		${path(houses, mix(shade, sky[2], 0.42))}
		${path(dome(x, 44, 46) + dome(x - 62, 20, 30) + dome(x + 62, 20, 30) + minaret(x - 100, 120) + minaret(x + 100, 120), mix(shade, sky[2], 0.22))}
		<path d="M${x} ${town - 108}v-16" stroke="${light}" stroke-width="3"/>
		${dune(random, 318, sand(0.25), sand(0))}${dune(random, 372, sand(0.08), mix('#b8743a', shade, 0.35))}
		${palm(random, random.whole(40, 110), 392, 150, shade)}${palm(random, random.whole(530, 610), 404, 180, shade)}`;
};

const canyon: Scene = (random, hour) => {
	const { sky, shade } = hour;
	const rock = (far: number) => mix(mix('#b4502f', shade, hour.isDark ? 0.5 : 0.1), sky[2], far);
	// Two paths: the rock itself, then paler bands across it, made by asking for a quarter more
	// haze.
	const mesa = (x: number, ground: number, wide: number, high: number, far: number) =>
		path(
			`M${x - wide} ${ground}l${wide * 0.4} -${high * 0.45}l8-${high * 0.55}h${wide * 1.1}l10 ${high * 0.5}l${wide * 0.45} ${high * 0.5}z`,
			rock(far),
		) +
		path(
			`M${x - wide * 0.56} ${ground - high * 0.62}h${wide * 1.13}v7h-${wide * 1.16}zM${x - wide * 0.6} ${ground - high * 0.45}h${wide * 1.2}l4 6h-${wide * 1.25}z`,
			rock(far + 0.25),
			' opacity=".6"',
		);
	const cactus = (x: number, ground: number, size: number) =>
		`<path d="M${x} ${ground}v-${size}M${x} ${ground - size * 0.4}h-${size * 0.26}v-${size * 0.3}M${x} ${ground - size * 0.3}h${size * 0.26}v-${size * 0.36}" stroke="${mix('#2f5a44', shade, 0.4)}" stroke-width="${size * 0.13}" stroke-linecap="round" stroke-linejoin="round" fill="none"/>`;
	// Haze falls from 0.5 to 0.12 as the rocks come nearer, and the low town stands between the
	// far pair and the near one.
	return `${mesa(random.whole(80, 220), 312, 120, random.whole(90, 130), 0.5)}${mesa(random.whole(380, 560), 312, 150, random.whole(100, 150), 0.42)}
		${path(towers(random, 314, 70), mix(shade, sky[2], 0.35))}
		${mesa(random.whole(230, 420), 326, 96, random.whole(120, 190), 0.12)}
		${dune(random, 330, rock(0.3), rock(0.16))}${dune(random, 384, rock(0.05), mix('#7d3620', shade, 0.3))}
		${cactus(random.whole(50, 180), 410, 92)}${cactus(random.whole(470, 600), 398, 62)}`;
};

const plaster = [
	'#e9b872',
	'#d97b5a',
	'#f0d9b5',
	'#b8c4a8',
	'#e3a598',
	'#c9d6dd',
	'#d9a441',
	'#f4ebe0',
];

const oldTown: Scene = (random, hour) => {
	const { sky, shade, light, isDark } = hour;
	const quay = 346;
	const dim = isDark ? 0.55 : 0.08;
	const glass = isDark ? '#ffd98a' : mix('#46606e', shade, 0.2);
	// Unlike the towers, these are finished elements, because each house has its own wall colour;
	// they go into the picture without path.
	const houses = along((x) => {
		const wide = random.whole(46, 74);
		const floors = random.whole(2, 4);
		// A floor takes 34 units and the eaves 12 more, so tops range from 266 for two floors to
		// 198 for four.
		const top = quay - floors * 34 - 12;
		const wall = mix(random.pick(plaster), shade, dim);
		const roof = random.pick([
			`M${x - 3} ${top}l${wide / 2 + 3} -${wide * 0.55}l${wide / 2 + 3} ${wide * 0.55}z`,
			`M${x - 2} ${top}l8-24h${wide - 12}l8 24z`,
			`M${x} ${top}v-14h${wide * 0.2}v-14h${wide * 0.2}v-12h${wide * 0.2}v12h${wide * 0.2}v14h${wide * 0.2}v14z`,
		]);
		// Three windows per floor, starting at 14%, 42% and 70% of the width and 16% wide, which
		// leaves equal margins. At night about 40% are left out as unlit.
		const panes = several(floors * 3, (index) =>
			isDark && random.chance(0.4)
				? ''
				: `M${(x + wide * (0.14 + (index % 3) * 0.28)).toFixed(1)} ${top + 12 + Math.floor(index / 3) * 34}h${(wide * 0.16).toFixed(1)}v18h-${(wide * 0.16).toFixed(1)}z`,
		);
		const drawing = `<rect x="${x}" y="${top}" width="${wide}" height="${quay - top}" fill="${wall}"/>${path(roof, mix('#a5482f', shade, dim + 0.1))}${path(panes, glass)}`;
		return { drawing, wide };
	});
	const x = random.whole(170, 470);
	const church = random.pick([
		`M${x - 18} ${quay}V150l18-84 18 84V${quay}zM${x + 18} 240h90l-14-40h-76z`,
		`M${x - 52} ${quay}V190q0-66 46-74v-26h12v26q46 8 46 74V${quay}z`,
		`M${x - 50} ${quay}V150l14-60 14 60v70h44v-70l14-60 14 60V${quay}z`,
	]);
	const arch = random.whole(90, 420);
	return `${path(`M0 ${quay}V250q150-70 330-20t310-40V${quay}z`, mix(shade, sky[2], 0.7))}
		${path(church, mix(shade, sky[2], 0.42))}${houses}
		${water(random, hour, quay)}
		${path(`M${arch - 70} ${height}q80-86 160-86t160 86h-44q-40-50-116-50t-116 50z`, mix('#b9a58c', shade, dim + 0.12))}
		<path d="M0 ${quay}h${width}" stroke="${mix(light, shade, 0.45)}" stroke-width="5"/>`;
};

const temples: Scene = (random, hour) => {
	const { sky, shade } = hour;
	const ground = 352;
	const red = mix('#b23a2e', shade, hour.isDark ? 0.5 : 0.12);
	const roofs = mix('#27363f', shade, 0.4);
	const x = random.whole(150, 490);
	const storeys = several(5, (index) => {
		// From the bottom up, storeys rise by 46 and narrow by 9 on either side: the first has y =
		// 338 and half 66, the fifth y = 154 and half 30. A wall reaches 4 units over the roof
		// below, which closes the gap.
		const [y, half] = [ground - 14 - index * 46, 66 - index * 9];
		return `<rect x="${x - half * 0.62}" y="${y - 34}" width="${half * 1.24}" height="36" fill="${red}"/>${path(`M${x - half - 14} ${y - 26}q${half * 0.6} -4 ${half * 0.8} -22h${(half + 14) * 2 - half * 1.6}q${half * 0.2} 18 ${half * 0.8} 22l-8 6H${x - half - 6}z`, roofs)}`;
	});
	const blossom = random.pick(['#f4b6c2', '#f7cdd5', '#8fb58a', '#e39a4f']);
	const tree = (at: number, y: number, size: number) =>
		`<path d="M${at} ${height}q-6-50 6-${height - y}" stroke="${roofs}" stroke-width="${size / 7}" fill="none"/>${several(7, () => `<circle cx="${at + random.whole(-size, size)}" cy="${y + random.whole(-size * 0.5, size * 0.4)}" r="${random.whole(size * 0.35, size * 0.62)}" fill="${mix(blossom, shade, random.between(0, 0.16) + (hour.isDark ? 0.35 : 0))}"/>`)}`;
	return `${peak(random.whole(120, 520), ground, 220, 300, mix(shade, sky[2], 0.62), mix(hour.light, sky[2], 0.2))}
		${path(towers(random, ground, 130), mix(shade, sky[2], 0.5))}
		<path d="M${x} ${ground - 290}v60" stroke="${roofs}" stroke-width="5"/>${storeys}
		${path(`M0 ${height}V${ground}q180-24 330-6t310 4V${height}z`, mix('#3f5f4a', shade, 0.4))}
		${tree(random.whole(20, 90), 300, 62)}${tree(random.whole(550, 620), 318, 54)}`;
};

/**
 * The keys are the scene names that cityPicture.ts uses in its table and its choices, so renaming
 * one means changing it there too.
 */
export const scenes = { metropolis, harbour, beach, mountains, oasis, canyon, oldTown, temples };
