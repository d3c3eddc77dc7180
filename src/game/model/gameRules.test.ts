/*
 * Feeds lists of actions to the reducer and checks what comes out: points, clock, encoded answers
 * and the screen to show. `after` folds a list from a fresh state, and the shared actions are the
 * building blocks of these lists. The game they start has id 7, so whether a reply built by
 * `games` includes it depends on the ids passed in.
 */
import {
	encodeAnswers,
	type GuesserAnswer,
	initializeTarvguesserState,
	runningLevel,
	screenOf,
	type TarvGuesserAction,
	type TarvGuesserState,
	tarvguesserReducer,
} from './gameRules';
import type { TarvGuesserGamesResponse } from './games';

const game = { id: 7, location: { lat: 38.7, lng: -9.1 }, image: '/lisbon.jpg' };
const right: GuesserAnswer = { direction: 'left', isCorrect: true, correctAnswer: 'left' };
const wrong: GuesserAnswer = { direction: 'right', isCorrect: false, correctAnswer: 'left' };

/**
 * `settings` only replace initial values, so an action can still overwrite them: `start` resets
 * the points, the answers and the clock.
 */
const after = (actions: readonly TarvGuesserAction[], settings: Partial<TarvGuesserState> = {}) =>
	actions.reduce(tarvguesserReducer, {
		...initializeTarvguesserState({ isTutorialDisplayed: false, isNegativePointsEnabled: true }),
		...settings,
	});

const start: TarvGuesserAction = { type: 'START_NEW_GAME', game, now: 1000 };
const loaded: TarvGuesserAction[] = [{ type: 'MAP_VIEW_LOADED' }, { type: 'STREET_VIEW_LOADED' }];
const tick: TarvGuesserAction = { type: 'TICK_LEVEL_CLOCK' };
const hide: TarvGuesserAction = { type: 'HIDE_ANSWER_LABEL_OR_FINISH' };
const select = (answer: GuesserAnswer): TarvGuesserAction => ({ type: 'SELECT_ANSWER', answer });

// Points start at 1. With losses, `++---` runs 1, 2, 4, 2, 1, 1: half of 1 rounds down to 0, so
// the total can't fall below 1. That last 0 must not be -0, which `toEqual` tells apart.
test.each([
	['two right, three wrong', '++---', true, [1, 2, -2, -1, 0], 1],
	['wrong answers that cost nothing', '++--', false, [1, 2, 0, 0], 4],
	[
		'all right, and one too many',
		'+++++++++++++',
		true,
		[1, 2, 4, 8, 16, 32, 64, 128, 256, 512, 1024, 2048],
		4096,
	],
])('%s', (_, answers, isNegativePointsEnabled, earned, total) => {
	let state = after([start, ...loaded], { isNegativePointsEnabled });
	const labels = Array.from(answers, (sign) => {
		state = tarvguesserReducer(state, select(sign === '+' ? right : wrong));
		return state.currentPointsEarned;
	});
	// The thirteenth answer leaves the state as it was, so its label would repeat 2048; the total
	// stays at 2 to the power of 12.
	expect(labels.slice(0, 12)).toEqual(earned);
	expect(state.totalPoints).toBe(total);
	expect(state.answers).toHaveLength(Math.min(answers.length, 12));
	jest.mocked(console.warn).mockClear();
});

test.each<[string, TarvGuesserAction[], number | undefined]>([
	['while the picture loads', [start, { type: 'MAP_VIEW_LOADED' }], undefined],
	['before the game', loaded, undefined],
	['in a game whose views were loaded before', [...loaded, start], 0],
	['after an answer, while its label still shows', [...loaded, start, select(right)], 1],
	['after the last answer', [...loaded, start, ...Array(12).fill(select(right))], undefined],
	['once the views have gone', [...loaded, start, { type: 'VIEWS_TAKEN_DOWN' }], undefined],
])('the clock %s', (_, actions, level) => {
	expect(runningLevel(after(actions))).toBe(level);
});

// The 3 seconds don't survive: `start` sets the clock to 10, and closing the tutorial does so
// again, because the running level changes from undefined to 0.
test('each level has ten seconds, and the first one waits for the tutorial', () => {
	const reading = after([...loaded, start], { isTutorialDisplayed: true, levelTime: 3 });
	expect(runningLevel(reading)).toBeUndefined();
	const playing = tarvguesserReducer(reading, { type: 'TUTORIAL_CLOSE' });
	// Entry `count` is the clock after that many ticks. The eleventh tick finds 0 and must not go
	// below it.
	const times = Array.from({ length: 12 }, (_, count) => {
		return Array<TarvGuesserAction>(count).fill(tick).reduce(tarvguesserReducer, playing).levelTime;
	});
	expect(times).toEqual([10, 9, 8, 7, 6, 5, 4, 3, 2, 1, 0, 0]);
	expect(after([...loaded, start, tick, tick, select(wrong)]).levelTime).toBe(10);
});

// The first level is the highest of twelve binary digits: a lone `r` in front gives 2048, and one
// in third place plus one at the end give 512 + 1 = 513.
test.each([
	['llllllllllll', 0],
	['rrrrrrrrrrrr', 4095],
	['rlllllllllll', 2048],
	['lrlrlrlrlrlr', 1365],
	['llrllllllllr', 513],
])('the halves %s are sent as %i', (halves, code) => {
	const tapped = Array.from(halves, (half, index): GuesserAnswer => {
		const direction = half === 'l' ? 'left' : 'right';
		// Right and wrong taps alternate, so the code matches only if it depends on the tapped
		// half and not on the judgement.
		const isCorrect = index % 2 === 0;
		const other = half === 'l' ? 'right' : 'left';
		return { direction, isCorrect, correctAnswer: isCorrect ? direction : other };
	});
	expect(encodeAnswers(tapped)).toBe(code);
});

test('running out of time is sent as the wrong half', () => {
	const late = { direction: 'timeout', isCorrect: false } as const;
	expect(encodeAnswers([{ ...late, correctAnswer: 'left' }])).toBe(1);
	expect(encodeAnswers([{ ...late, correctAnswer: 'right' }])).toBe(0);
});

/**
 * Without the final `hide`, the state would stay in "game" even after twelve answers.
 */
const played = [...loaded, start, ...Array(12).fill(select(right)), hide];
/**
 * The end lies ahead, so before a game starts here the ids alone decide between "intro" and
 * "results".
 */
const inAnHour = new Date(Date.now() + 3_600_000).toISOString();
const games = (current: number, last?: number): TarvGuesserGamesResponse => ({
	current_game: { ...game, id: current },
	last_game_played: last === undefined ? null : { id: last, end_time: inAnHour },
});

test.each<[string, TarvGuesserAction[], TarvGuesserGamesResponse | undefined, string | undefined]>([
	['nothing until the games are known', [], undefined, undefined],
	['an invitation to a new game', [], games(7), 'intro'],
	['the results of a game played earlier', [], games(7, 7), 'results'],
	['the game, even if the backend has a new one', [start], games(8, 7), 'game'],
	[
		'that the answers are being sent, until a reply includes them',
		played,
		games(7, 6),
		'sending-results',
	],
	['the results of the game just played', played, games(7, 7), 'results'],
	['the same after the next game has begun', played, games(8, 7), 'results'],
	['another game', [...played, start], games(8, 7), 'game'],
])('the screen shows %s', (_, actions, reply, screen) => {
	expect(screenOf(after(actions), reply)).toBe(screen);
});
