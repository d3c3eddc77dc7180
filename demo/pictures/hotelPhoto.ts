/*
 * Draws a hotel room as an SVG, with the wall, floor and furniture painted from back to front. Two
 * random sources keep a hotel recognisable: one keyed by the hotel alone picks the palette, the
 * other, keyed also by the photo, places the bed and chooses between window and picture. Nearly
 * everything else is positioned relative to the bed.
 */
import { seeded } from '../data/seeded';
import { gradient, svg } from './svg';

const width = 960;
const height = 640;

/**
 * In the order wall, floor, wood and accent, as hotelPhoto unpacks them.
 */
const palettes = [
	['#f3ede4', '#d9c7ae', '#7a5c43', '#2f6f73'],
	['#eef2f3', '#c5d3d8', '#4a5b66', '#c8553d'],
	['#f8f1ea', '#e2c2a9', '#84563c', '#3d5a80'],
	['#f1f0ea', '#cfd2c0', '#5a6144', '#b5651d'],
] as const;

const lamp = (x: number) =>
	`<path d="M${x} 250v130" stroke="#333" stroke-width="4"/><path d="M${x - 34} 252l14-52h40l14 52z" fill="#ffe9b8"/><circle cx="${x}" cy="250" r="120" fill="#fff3cf" opacity=".25"/>`;

/**
 * A bed below a window or a picture. Each hotel has its own colours, each photo its own
 * arrangement.
 */
export function hotelPhoto(hotel: string, photo: string) {
	const [wall, floor, wood, accent] = seeded('hotel', hotel).pick(palettes);
	const random = seeded('hotel', hotel, photo);
	// At most 430, so that the right lamp, 460 further on, still fits: its shade ends at 924 of
	// 960.
	const bed = random.whole(250, 430);
	// The window has a fixed place on the left, while the picture moves with the bed and hangs
	// centred above it.
	const view = random.chance(0.5)
		? `<rect x="60" y="70" width="170" height="290" fill="url(#view)"/><path d="M145 70v290M60 215h170" stroke="#fff" stroke-width="8"/>`
		: `<rect x="${bed + 90}" y="70" width="220" height="130" fill="${accent}" opacity=".75"/><path d="M${bed + 90} 200l70-80 60 50 40-30 50 60z" fill="#fff" opacity=".6"/>`;
	return svg(
		width,
		height,
		`<defs>${gradient('wall', wall, floor)}${gradient('view', '#9fd3e8', '#e8f6ef')}</defs>
		<rect width="${width}" height="${height}" fill="url(#wall)"/>
		<rect y="470" width="${width}" height="170" fill="${wood}" opacity=".45"/>${view}
		${lamp(bed - 60)}${lamp(bed + 460)}
		<rect x="${bed}" y="230" width="400" height="190" rx="18" fill="${wood}"/>
		<rect x="${bed - 10}" y="360" width="420" height="170" rx="20" fill="#fff"/>
		<rect x="${bed + 20}" y="320" width="170" height="76" rx="26" fill="#fdfdfb" stroke="#e6e2da" stroke-width="3"/>
		<rect x="${bed + 210}" y="320" width="170" height="76" rx="26" fill="#fdfdfb" stroke="#e6e2da" stroke-width="3"/>
		<rect x="${bed - 10}" y="440" width="420" height="66" fill="${accent}" opacity=".85"/>`,
	);
}
