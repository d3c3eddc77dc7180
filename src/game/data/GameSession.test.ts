/*
 * Plays whole games against a `GameSession` with fake timers, a replaced backend request and a map
 * that merely records taps. A tap goes from the session to that map and lands in `taps`; the
 * verdict comes only when a test calls `judge`, which leaves room to check what happens in
 * between. Finished games arrive in `results`. Since time stands still unless `wait` moves it, the
 * clock can be checked to the second.
 */
import { cache } from '@test/renderScreen';
import { Router } from '@/core/backend/Router';
import { LocalDataStorage } from '@/core/storage/LocalDataStorage';
import type { GameResult, Tap } from '../model/gameRules';
import { GameSession } from './GameSession';

const reply = (id: number) => ({
	current_game: { id, location: { lat: 35.7, lng: 139.7 }, image: '/tokyo.jpg' },
	last_game_played: null,
});

let session: GameSession;
let taps: Tap[];
let results: GameResult[];
const wait = (seconds: number) => jest.advanceTimersByTimeAsync(seconds * 1000);
const state = () => session.store.getState();
/** Replies to the last tap, as the map does. */
const judge = () => {
	// The map's right half is the correct answer throughout, so 'left' and 'timeout' are judged
	// wrong.
	const direction = taps.at(-1) ?? 'timeout';
	session.selectAnswer({ direction, isCorrect: direction === 'right', correctAnswer: 'right' });
};

beforeEach(() => {
	jest.useFakeTimers();
	LocalDataStorage.setTarvguesserTutorialShown(true);
	jest.spyOn(Router, 'requestJSON').mockClear().mockResolvedValue(reply(7));
	taps = [];
	results = [];
	session = new GameSession(cache, (result) => results.push(result));
	// Stands in for the map. The callbacks read `taps` and `results` when called, so both must be
	// assigned before the session is used.
	session.mapViewRef({ tapMapHalf: (direction) => taps.push(direction) });
	session.dispatch({ type: 'MAP_VIEW_LOADED' });
	session.dispatch({ type: 'STREET_VIEW_LOADED' });
});
// Some tests have closed the session already, so closing twice must do no harm.
afterEach(() => session.close());

async function start() {
	session.start();
	// Moves the clock past the short delay before play begins.
	await wait(0.3);
}

async function answerAll() {
	for (let level = 0; level < 12; level++) {
		session.tapMap('right');
		judge();
	}
}

test('the time is up one second after the clock reaches 0', async () => {
	await start();
	await wait(10);
	expect([state().levelTime, taps]).toEqual([0, []]);
	await wait(1);
	expect(taps).toEqual(['timeout']);
	judge();
	await wait(3);
	// The verdict gives the next level a fresh ten seconds, of which three are gone: 10 - 3 = 7.
	// No second timeout has been sent.
	expect([state().levelTime, taps]).toEqual([7, ['timeout']]);
});

test('ignores a second tap until the map has judged the first', async () => {
	await start();
	session.tapMap('right');
	session.tapMap('left');
	expect(taps).toEqual(['right']);
	judge();
	session.tapMap('left');
	expect(taps).toEqual(['right', 'left']);
});

test('a second tap on "Play" is ignored', async () => {
	session.start();
	await start();
	session.tapMap('right');
	judge();
	// Gives a second start time to take effect. It would show as another request or as lost
	// answers.
	await wait(0.3);
	expect(Router.requestJSON).toHaveBeenCalledTimes(1);
	expect(state().answers).toHaveLength(1);
});

test.each([
	['its last label disappears', () => wait(1)],
	['its last label is tapped', () => session.hideAnswerLabel()],
	['the screen closes while its last label shows', () => session.close()],
])('a result is reported once when %s', async (_, end) => {
	await start();
	await answerAll();
	await end();
	// More time and another close give a duplicate report the chance to appear.
	await wait(20);
	session.close();
	// Each correct answer sets one bit: twelve of them make 2^12 - 1 = 4095.
	expect(results).toEqual([{ id: 7, answers: 4095, time: expect.any(Number) }]);
});

test('"Play" loads the current game instead of using the cached one', async () => {
	await start();
	await answerAll();
	await wait(1);
	// The cache still holds game 7, so an id of 8 can only come from a new request.
	jest.mocked(Router.requestJSON).mockResolvedValue(reply(8));
	await start();
	expect(state().game?.id).toBe(8);
});

test('plays the cached game without a connection', async () => {
	await start();
	jest.mocked(Router.requestJSON).mockRejectedValue(new Error('Timeout'));
	await start();
	// Game 7 is played again from the cache, with the answers of the first round cleared.
	expect(state()).toMatchObject({ gameState: 'game', game: { id: 7 }, answers: [] });
	jest.mocked(console.warn).mockClear();
});

test('does not start without a game, or after the screen has closed', async () => {
	const empty = { current_game: null, last_game_played: { id: 6 } };
	jest.mocked(Router.requestJSON).mockResolvedValue(empty);
	// Awaited only after the clock has moved, because a timer inside `start` couldn't fire before
	// that.
	const refusal = session.start();
	await wait(0.3);
	expect(await refusal).toMatchObject(empty);
	expect(state()).toMatchObject({ gameState: 'intro', isStarting: false });

	jest.mocked(Router.requestJSON).mockResolvedValue(reply(7));
	session.start();
	// Closes before the start is complete. The second that follows would reveal a late change to
	// 'game'.
	session.close();
	await wait(1);
	expect(state().gameState).toBe('intro');
});
