import { Hono } from 'hono';
import { type GamePlace, places } from './places';

const minute = 60_000;

/** Milliseconds between the end of a round and the announcement of its winner. */
const timeForDraw = 10_000;

/** Set in the panel for all players of the daily game. */
export interface GameSettings {
	/** Length of each round. */
	minutes: number;
	playerWins: boolean;
	/** Whether and when the map library loads. */
	map: 'at once' | 'late' | 'never';
}

export const settings: GameSettings = { minutes: 10, playerWins: false, map: 'at once' };

export interface Round {
	id: number;
	place: GamePlace;
	/** In milliseconds since the epoch. */
	end: number;
}

const newRound = (id: number, end: number): Round => {
	const place = places[id % places.length];
	if (!place) throw new Error('There is no place');
	return { id, place, end };
};

let round = newRound(0, 0);
let lastRound = round;

/** The next round begins when the last one ends. */
export function currentRound() {
	const now = Date.now();
	if (round.end <= now) {
		lastRound = round;
		round = newRound(round.id + 1, now + settings.minutes * minute);
	}
	return round;
}

/** Scores for the last round are still accepted: players may have been in the middle of a game. */
export const openRound = (id: number) =>
	[currentRound(), lastRound].find((one) => one.id === id && one.id > 0);

export interface PlayedRound {
	round: Round;
	score: number;
	playedAt: number;
	isWinner?: boolean;
}

/** `null` until the winner is drawn, then final. */
export function isWinner(played: PlayedRound) {
	const drawn = Math.max(played.round.end, played.playedAt) + timeForDraw;
	if (Date.now() >= drawn) played.isWinner ??= settings.playerWins;
	return played.isWinner ?? null;
}

/** `endsIn`: remaining seconds of the current round. */
export const gameSettings = new Hono()
	.get('/', (context) => context.json(settings))
	.put('/', async (context) => {
		const { endsIn, ...changes } = await context.req.json<
			Partial<GameSettings> & { endsIn?: number }
		>();
		Object.assign(settings, changes);
		const seconds = endsIn ?? (changes.minutes && changes.minutes * 60);
		if (seconds) currentRound().end = Date.now() + seconds * 1000;
		return context.body(null, 204);
	});
