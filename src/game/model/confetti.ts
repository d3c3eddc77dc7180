/** The start values of a piece: positions in points, speeds in points per second. */
export interface ConfettiPiece {
	x: number;
	y: number;
	xVel: number;
	yVel: number;
	/** Initial rotation speed, which keeps increasing. */
	angleVel: number;
	/** Seconds before it starts to fall. */
	delay: number;
	/** Share of its sideways speed that remains when it bounces off a side of the screen. */
	elasticity: number;
}

const pieceCount = 100;

/** Ten pieces every half second, from two places above the screen. */
export const makeConfetti = (width: number, pieceWidth: number, random = Math.random) =>
	Array.from({ length: pieceCount }, (_, index): ConfettiPiece => {
		const between = (low: number, high: number) => low + random() * (high - low);
		return {
			x: width * (index % 2 ? 0.25 : 0.75) - pieceWidth / 2,
			y: -60,
			xVel: between(-200, 200),
			yVel: between(165, 330),
			angleVel: between(-1.5, 1.5) * Math.PI,
			delay: Math.floor(index / 10) * 0.5,
			elasticity: between(0.1, 0.4),
		};
	});

/** Where a piece changes direction: fractions of the fall, and distances from the left edge. */
interface Path {
	times: number[];
	places: number[];
}

/**
 * The path between the sides of the screen. `duration` is that of the fall in seconds, `room` the
 * largest distance from the left edge.
 */
export function pathOf(
	{ x, xVel, elasticity }: ConfettiPiece,
	duration: number,
	room: number,
): Path {
	const path: Path = { times: [0], places: [x] };
	let [time, place, speed] = [0, x, xVel];
	while (speed !== 0) {
		const wall = speed > 0 ? room : 0;
		const next = time + (wall - place) / speed;
		if (next >= duration) break;
		[time, place, speed] = [next, wall, -speed * elasticity];
		path.times.push(time / duration);
		path.places.push(place);
	}
	path.times.push(1);
	path.places.push(place + speed * (duration - time));
	return path;
}

/** Angles in degrees at some moments of the fall, for linear interpolation. */
export function turnsOf({ angleVel }: ConfettiPiece, duration: number) {
	const times = Array.from({ length: 13 }, (_, index) => index / 12);
	return { times, angles: times.map((time) => `${30 * angleVel * (time * duration) ** 2}deg`) };
}
