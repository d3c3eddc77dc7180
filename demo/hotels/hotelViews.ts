/*
 * Draws hotel pictures as SVG. A generator seeded with the hotel and the photo's name picks the
 * scene, its colours and its positions, so the same address gives the same picture. The first
 * photo is the building from the street; the others come from `hotelPhoto` or are one of two drawn
 * scenes. Later shapes cover earlier ones, so the order within each drawing matters.
 */
import { type Seeded, seeded } from '../data/seeded';
import { hotelPhoto } from '../pictures/hotelPhoto';
import { gradient, svg } from '../pictures/svg';

/**
 * The scenes use fixed coordinates made for this size, such as the ground at 560, so a change here
 * means adapting them too.
 */
const width = 960;
const height = 640;

/**
 * The colour at the top, then the one at the horizon.
 */
const skies = [
	['#8ecae6', '#eaf6fb'],
	['#f6b187', '#fde8d0'],
	['#27406b', '#8a7fae'],
	['#a9c6d9', '#f1f1ec'],
	['#5f9fc9', '#cfe9f3'],
] as const;

/**
 * The wall, then the trim for roof, door and window frames.
 */
const houses = [
	['#efe3d0', '#8a5a44'],
	['#c9694f', '#5b2f2a'],
	['#d9dee2', '#48525c'],
	['#e8c9a0', '#7a4b2a'],
	['#b7c4ab', '#4d5b45'],
	['#f4f1ea', '#2f6f73'],
	['#9aa9b8', '#2c3a48'],
	['#e6b8a2', '#6d4c5b'],
] as const;

/** The building from the street, which makes hotels in a list easy to tell apart. */
function front(random: Seeded) {
	const [sky, horizon] = random.pick(skies);
	const [wall, trim] = random.pick(houses);
	// Recognises the one night sky by its top colour, so the two values have to change together.
	// Night darkens the ground and lights more windows.
	const isNight = sky === '#27406b';
	const [columns, floors] = [random.whole(4, 9), random.whole(2, 6)];
	// Each column takes 74 and each floor 66, plus margins: 5 columns and 3 floors make 410 by
	// 294.
	const [wide, high] = [columns * 74 + 40, floors * 66 + 96];
	// Centred, shifted by up to 60 and standing on the ground. For 410 by 294 without a shift,
	// left is 275 and top is 266.
	const [left, top] = [(width - wide) / 2 + random.whole(-60, 60), 560 - high];
	// A flat slab, a gable or a roof with slanted ends, each a little wider than the wall.
	const roof = random.pick([
		`M${left - 16} ${top}h${wide + 32}v-18H${left - 16}z`,
		`M${left - 20} ${top}L${left + wide / 2} ${top - 96}L${left + wide + 20} ${top}z`,
		`M${left - 10} ${top}l36-62h${wide - 52}l36 62z`,
	]);
	const shape = random.pick(['rx="2"', 'rx="20"', 'rx="8"']);
	// Filled row by row: with 5 columns, index 7 is the third window of the second row from the
	// top. The 39 at the left leaves the same margin at the right.
	const windows = Array.from({ length: columns * floors }, (_, index) => {
		const x = left + 39 + (index % columns) * 74;
		const y = top + 24 + Math.floor(index / columns) * 66;
		const glass = random.chance(isNight ? 0.6 : 0.12) ? '#ffe3a1' : isNight ? '#34466b' : '#cfe3ec';
		return `<rect x="${x}" y="${y}" width="36" height="44" ${shape} fill="${glass}" stroke="${trim}" stroke-width="4"/>`;
	});
	const trees = [left - 90, left + wide + 90].map(
		(x) =>
			`<path d="M${x} 560v-70" stroke="#6b4f3a" stroke-width="12"/><circle cx="${x}" cy="${460 - random.whole(0, 40)}" r="${random.whole(38, 62)}" fill="#5f8a5b"/>`,
	);
	// The lowest windows end at 466 whatever the number of floors, which is just where the awning
	// over the door begins (492 - 26).
	const door = left + wide / 2;
	return `<defs>${gradient('sky', sky, horizon)}</defs>
		<rect width="${width}" height="${height}" fill="url(#sky)"/>
		<path d="M0 560h${width}v80H0z" fill="${isNight ? '#3c4560' : '#b9b4aa'}"/>
		<path d="${roof}" fill="${trim}"/>
		<rect x="${left}" y="${top}" width="${wide}" height="${high}" fill="${wall}"/>${windows.join('')}
		<rect x="${door - 28}" y="492" width="56" height="68" fill="${trim}"/>
		<path d="M${door - 60} 492h120l-14-26h-92z" fill="${random.pick(['#c8553d', '#2f6f73', '#d9a441', '#3d5a80'])}"/>${trees.join('')}`;
}

/**
 * A pole, a canopy reaching 90 to either side of `x`, and a lounger below.
 */
const parasol = (x: number, color: string) =>
	`<path d="M${x} 300v150" stroke="#eee" stroke-width="8"/><path d="M${x - 90} 310q90-110 180 0z" fill="${color}"/><path d="M${x - 70} 450h150l26-34" stroke="#fff" stroke-width="14" fill="none"/>`;

function pool(random: Seeded) {
	const color = random.pick(['#e4572e', '#f3a712', '#2f6f73', '#c06c84']);
	// Neighbours are at least 180 apart (400 - 220, 700 - 520), the width of one canopy, so
	// canopies don't overlap.
	const places = [random.whole(110, 220), random.whole(400, 520), random.whole(700, 830)];
	return `<defs>${gradient('sky', '#7fc4e0', '#e9f6f8')}${gradient('water', '#3fb6c9', '#1f7f9c')}</defs>
		<rect width="${width}" height="${height}" fill="url(#sky)"/>
		<rect y="330" width="${width}" height="310" fill="#e7dcc6"/>
		${places.map((x) => parasol(x, color)).join('')}
		<path d="M60 640L170 490h620l110 150z" fill="url(#water)"/>
		<path d="M230 530h170m90 34h210M210 590h120" stroke="#fff" stroke-width="6" opacity=".5"/>`;
}

const cup = (x: number, y: number) =>
	`<circle cx="${x}" cy="${y}" r="46" fill="#fff"/><circle cx="${x}" cy="${y}" r="27" fill="#6b4128"/><path d="M${x + 44} ${y}h26" stroke="#fff" stroke-width="12"/>`;

function breakfast(random: Seeded) {
	const [cloth, table] = random.pick([
		['#f3ede4', '#7a5c43'],
		['#dbe7e4', '#4d5b45'],
		['#fbe9d7', '#84563c'],
	] as const);
	const fruit = random.pick(['#e4572e', '#f3a712', '#8a3b5d']);
	return `<rect width="${width}" height="${height}" fill="${table}"/>
		<circle cx="480" cy="330" r="390" fill="${cloth}"/>
		<circle cx="480" cy="330" r="150" fill="#fff"/><circle cx="480" cy="330" r="112" fill="#f4f4f0"/>
		<path d="M400 350q80-130 160 0q-80-50-160 0z" fill="#d79a4e"/>
		<circle cx="455" cy="390" r="22" fill="${fruit}"/><circle cx="505" cy="392" r="22" fill="${fruit}"/>
		${cup(random.whole(200, 270), random.whole(160, 240))}${cup(random.whole(700, 760), random.whole(400, 470))}`;
}

/** The building first, then its rooms and other views. */
export function hotelView(hotel: string, photo: string) {
	const random = seeded('view', hotel, photo);
	if (photo === '1.jpg') return svg(width, height, front(random));
	// Rooms skip the draw and go straight to `hotelPhoto`; other views go there about six times in
	// ten.
	if (photo.startsWith('room') || random.chance(0.6)) return hotelPhoto(hotel, photo);
	return svg(width, height, random.pick([pool, breakfast])(random));
}
