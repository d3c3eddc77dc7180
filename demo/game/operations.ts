/*
 * Scores the guesses of the daily game and answers its two requests. A POST finds the round by its
 * id, turns the bits of the answers into points and keeps the result on the session's account,
 * replacing the one before. A later GET reads it back beside the current round.
 */
import { number } from '../fields';
import type { Operations } from '../Operation';
import { highestZoomAt } from './places';
import { currentRound, isWinner, openRound, type PlayedRound, type Round } from './rounds';

const levels = 12;

/** The level from which the map can't zoom in further: the remaining levels repeat its question. */
const closestLevel = (limit: number) =>
	Array.from({ length: levels }, (_, level) => level).find(
		(level) => Math.floor((level + 3) * 1.25) >= limit,
	) ?? levels;

/**
 * Each right answer doubles the points, each wrong one halves them. A 1 bit in `answers` means the
 * eastern half.
 */
export function scoreOf({ place }: Pick<Round, 'place'>, answers: number) {
	const fromWest = (place.lng + 180) / 360;
	// With a limit of 16 this is level 10, so level 11 asks for the same half again. No level
	// reaches a limit of 19: the result is then 12, and `Math.min` below changes nothing.
	const last = closestLevel(highestZoomAt(place.lat));
	// The first level is the highest bit, so western answers at the start vanish from the number.
	// Padding puts them back and keeps each digit at its level.
	return Array.from(answers.toString(2).padStart(levels, '0')).reduce((points, answer, level) => {
		const half = Math.floor(fromWest * 2 ** (Math.min(level, last) + 1)) % 2;
		// Right, right, wrong gives 2, 4, 2. A wrong first answer leaves 1, the lowest score.
		return Number(answer) === half ? points * 2 : Math.max(1, points / 2);
	}, 1);
}

/** Optional members of the reply vary from game to game. */
const extras = [
	{ bonus: 3, percentile: 64.4, winner: { name: 'Maya L.', location: 'Porto, Portugal' } },
	{ bonus: 1540, streak: 1, percentile: 91.6, winner: { name: 'Jonas', location: 'Bergen' } },
	{ streak: 12, percentile: null, share: null, winner: null },
];

/**
 * `openRound` refuses round 0, so `id - 1` is never negative here. The extras come last in the
 * reply: the third set replaces `share` with null.
 */
function lastGame(played: PlayedRound, origin: string) {
	const { id, place, end } = played.round;
	return {
		id,
		end_time: new Date(end).toISOString(),
		is_winner: isWinner(played),
		score: played.score,
		share: '/tarvguesser',
		image: pictureOf(played.round, origin),
		name: place.name,
		...extras[(id - 1) % extras.length],
	};
}

const pictureOf = ({ place }: Round, origin: string) => `${origin}/img/game/${place.code}.jpg`;

export const gameOperations: Operations = {
	'GET tarv_guesser.php': ({ session, context }) => {
		const { origin } = new URL(context.req.url);
		const round = currentRound();
		const { lat, lng } = round.place;
		const played = session?.account.playedRound;
		return {
			success: true,
			current_game: {
				id: round.id,
				location: { lat, lng },
				image: pictureOf(round, origin),
				end_time: new Date(round.end).toISOString(),
			},
			last_game_played: played ? lastGame(played, origin) : null,
		};
	},

	'POST tarv_guesser.php': ({ fields, session }) => {
		const round = openRound(number(fields.id));
		if (!round || !session) return { success: false, message: 'This game is over.' };
		session.account.playedRound = {
			round,
			score: scoreOf(round, number(fields.answers)),
			playedAt: Date.now(),
		};
		return { success: true };
	},
};
