/*
 * Installs a `google.maps` object whose map draws itself on canvases and whose panorama consists
 * of gradients. Loading builds the outline of the land once, installs the classes and finally
 * calls the function named in the script's own address, so that step must stay last. In the map,
 * setZoom only notes the new zoom and panTo displays it together with the new centre. All drawing
 * uses a map with sides of 1, which is scaled to the zoom level.
 */
import { unfoldLand } from '@/platform/maps/unfoldLand';
import { landShapes } from '../data/landShapes';
import { highestZoomAt } from './places';

/**
 * Replaces the Google Maps library in the game's pages: implements the few calls that they use, and
 * draws land, sea and a grid.
 */

interface Place {
	lat: number;
	lng: number;
}

/** Position on a map whose sides are 1, from its upper left corner. */
function pointOf({ lat, lng }: Place) {
	// The Mercator projection grows without limit towards the poles, so latitudes stop at 85
	// degrees. Latitude 0 and longitude 0 give the middle, 0.5 and 0.5.
	const latitude = (Math.min(85, Math.max(-85, lat)) * Math.PI) / 180;
	return {
		x: (lng + 180) / 360,
		y: 0.5 - Math.log(Math.tan(Math.PI / 4 + latitude / 2)) / (2 * Math.PI),
	};
}

const coasts = new Path2D();
for (const { geometry } of unfoldLand(landShapes).features) {
	// Flattening turns polygons into single rings, holes included; the even-odd fill in draw keeps
	// those holes open. Other geometry types add nothing.
	for (const coast of geometry.type === 'MultiPolygon' ? geometry.coordinates.flat() : []) {
		for (const [index, [lng = 0, lat = 0]] of coast.entries()) {
			const { x, y } = pointOf({ lat, lng });
			if (index === 0) coasts.moveTo(x, y);
			else coasts.lineTo(x, y);
		}
		coasts.closePath();
	}
}

/** Draw the land three times side by side, so that the map continues across the date line. */
const land = new Path2D();
for (const shift of [-1, 0, 1]) land.addPath(coasts, new DOMMatrix().translate(shift));

/** Colours of the land from the north pole to the south pole. */
const grounds = [
	'#f4f7f7',
	'#8d9a76',
	'#4f7a4a',
	'#b99f6b',
	'#47793f',
	'#b08d5a',
	'#55804b',
	'#f4f7f7',
];

function draw(canvas: HTMLCanvasElement, center: Place, zoom: number) {
	const { width, height } = canvas;
	const pen = canvas.getContext('2d');
	if (!pen) return;
	// The whole map is 256 pixels wide at zoom 0 and doubles with each level, so 1024 at zoom 2.
	const size = 256 * 2 ** zoom;
	const { x, y } = pointOf(center);
	pen.fillStyle = '#0d3554';
	pen.fillRect(0, 0, width, height);
	// Moves the centre to the middle of the canvas. The sea is filled before this because it is
	// measured in pixels; from here on, one unit is the whole map.
	pen.setTransform(size, 0, 0, size, width / 2 - x * size, height / 2 - y * size);
	pen.lineJoin = 'round';
	// Dividing by the size turns pixels into map units. The narrower line lies on the wider one,
	// so the water is brightest at the coast, and the land then covers the inner half.
	for (const shallows of [26, 12]) {
		pen.lineWidth = shallows / size;
		pen.strokeStyle = 'rgba(70, 150, 180, 0.25)';
		pen.stroke(land);
	}
	const ground = pen.createLinearGradient(0, 0.1, 0, 0.9);
	for (const [index, color] of grounds.entries()) {
		// Eight colours give stops at 0, 1/7 and so on up to 1.
		ground.addColorStop(index / (grounds.length - 1), color);
	}
	pen.fillStyle = ground;
	pen.fill(land, 'evenodd');

	// Some eight lines across at every zoom level.
	const step = 180 / 2 ** zoom;
	pen.lineWidth = 1.5 / size;
	pen.strokeStyle = 'rgba(255, 255, 255, 0.25)';
	pen.beginPath();
	// Lines lie on multiples of the step, so the grid moves with the ground. At zoom 2 the step is
	// 45 degrees, and a centre at longitude 50 has its middle line at 45.
	for (let line = -9; line <= 9; line++) {
		const lng = (Math.round(center.lng / step) + line) * step;
		const lat = (Math.round(center.lat / step) + line) * step;
		const [column, row] = [pointOf({ lat: 0, lng }).x, pointOf({ lat, lng: 0 }).y];
		pen.moveTo(column, 0);
		pen.lineTo(column, 1);
		pen.moveTo(0, row);
		pen.lineTo(1, row);
	}
	pen.stroke();
}

const flight = { duration: 600, easing: 'ease-in-out', fill: 'forwards' } as const;

class GameMap {
	/**
	 * Holds one listener for each event name; a later one replaces it.
	 */
	readonly listeners = new Map<string, () => void>();
	private canvas?: HTMLCanvasElement;
	private shown: { center: Place; zoom: number };
	private next: { center: Place; zoom: number };

	constructor(
		private readonly element: HTMLElement,
		{ center, zoom }: { center: Place; zoom: number },
	) {
		this.shown = this.next = { center, zoom };
		element.style.cssText = 'position: relative; overflow: hidden; background: #0d3554';
		// Waiting for a frame lets the page add its listeners after creating the map. They are
		// called only here, so each runs at most once.
		requestAnimationFrame(() => {
			this.show();
			for (const event of ['idle', 'tilesloaded']) this.listeners.get(event)?.();
		});
	}

	setZoom(zoom: number) {
		this.next = { ...this.next, zoom };
	}

	panTo(center: Place) {
		this.next = { ...this.next, center };
		this.show();
	}

	/** Animates the old view into the new one, so that the player sees where the map moves. */
	private show() {
		const canvas = document.createElement('canvas');
		canvas.width = this.element.clientWidth;
		canvas.height = this.element.clientHeight;
		canvas.style.cssText = 'position: absolute; left: 0; top: 0';
		draw(canvas, this.next.center, this.next.zoom);
		this.element.append(canvas);

		const [from, to] = [pointOf(this.shown.center), pointOf(this.next.center)];
		const size = 256 * 2 ** this.shown.zoom;
		// Measured in pixels of the old zoom. Moving x from 0.5 to 0.625 at zoom 2 gives 128; if
		// the zoom rises to 3, the old canvas doubles and moves by -256, while the new one starts
		// at 128 and half its size.
		const [x, y] = [(to.x - from.x) * size, (to.y - from.y) * size];
		const growth = 2 ** (this.next.zoom - this.shown.zoom);
		const last = this.canvas;
		if (last) {
			const still = { transform: 'none' };
			last.animate(
				[still, { transform: `translate(${-x * growth}px, ${-y * growth}px) scale(${growth})` }],
				flight,
			).onfinish = () => last.remove();
			canvas.animate(
				[{ transform: `translate(${x}px, ${y}px) scale(${1 / growth})` }, still],
				flight,
			);
		}
		// Replaced at once, so another move animates the new canvas even if the old one is still
		// fading from view.
		this.canvas = canvas;
		this.shown = this.next;
	}
}

/** Hills that move as the view turns. */
class StreetViewPanorama {
	private pov = { heading: 0, pitch: 0, zoom: 0 };

	constructor(private readonly element: HTMLElement) {
		element.style.background =
			'linear-gradient(#7fb4dc 50%, transparent 50%), repeating-linear-gradient(90deg, #4f7a4a 0 200px, #6c8f55 200px 400px)';
	}

	getPov() {
		return this.pov;
	}

	setPov(pov: typeof this.pov) {
		this.pov = pov;
		// Ten pixels for each degree, to the left as the heading grows.
		this.element.style.backgroundPositionX = `${-pov.heading * 10}px`;
	}

	/**
	 * Takes no account of the position: it only resets the heading and keeps pitch and zoom.
	 */
	setPosition() {
		this.setPov({ ...this.pov, heading: 0 });
	}
}

const maps = {
	Map: GameMap,
	MaxZoomService: class {
		getMaxZoomAtLatLng({ lat }: Place, answer: (reply: { zoom: number }) => void) {
			// The timeout delays the answer until the calling code has finished.
			setTimeout(() => answer({ zoom: highestZoomAt(lat) }));
		}
	},
	StreetViewPanorama,
	event: {
		addListenerOnce(map: GameMap, name: string, listener: () => void) {
			map.listeners.set(name, listener);
		},
	},
};

/**
 * The browser sets this only while the script itself runs, so it must be read here and not in a
 * later callback.
 */
const script = document.currentScript;
const callback =
	script instanceof HTMLScriptElement && new URL(script.src).searchParams.get('callback');
Object.assign(window, { google: { maps } });
// The page must have defined this function on window before the script loads.
if (callback) Reflect.get(window, callback)();
