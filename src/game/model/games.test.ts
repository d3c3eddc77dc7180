/*
 * Checks how replies of the backend are read and what is concluded from them. Raw replies go
 * through `readGames`, which throws or returns cleaned values; `playableGame` then decides whether
 * the current game can start. The banner's state is tested on its own, with replies that are
 * already in the cleaned form.
 */
import { calculateDashboardGameState, playableGame, readGames } from './games';

const place = { location: { lat: 1.3, lng: 103.9 }, image: '/street.jpg' };
const inSeconds = (seconds: number) => new Date(Date.now() + seconds * 1000).toISOString();

// A missing `current_game` raises the reply's own message, while null without a last game raises a
// fixed text.
test.each<[string, Parameters<typeof readGames>[0], string]>([
	['an empty reply', {}, ''],
	['a refusal', { message: 'Come back later' }, 'Come back later'],
	['no game at all', { current_game: null, last_game_played: null }, 'No games found'],
])('%s is an error', (_, reply, message) => {
	expect(() => readGames(reply)).toThrow(new Error(message));
});

// Latitude 0 must pass, so coordinates can't be tested for truthiness. Id 7 fails because it
// equals that of the last game.
test.each([
	['a place and a picture', true, { id: 8, ...place }],
	['a place on the equator', true, { id: 8, ...place, location: { lat: 0, lng: 32 } }],
	['no picture', false, { id: 8, location: place.location }],
	['a damaged place', false, { id: 8, ...place, location: { lat: Number.NaN, lng: 1 } }],
	['the place that was played last', false, { id: 7, ...place }],
	['nothing', false, null],
])('a game with %s can be played: %s', (_, isPlayable, current_game) => {
	const games = readGames({ current_game, last_game_played: { id: 7 } });
	expect(playableGame(games) !== undefined).toBe(isPlayable);
});

test('a game without an id gets its date as id', () => {
	// Half an hour before midnight in UTC, places further east already have the next day, so an id
	// made from the local date would differ there.
	jest.useFakeTimers({ now: Date.parse('2024-05-31T23:30:00Z') });
	const { current_game } = readGames({ current_game: place });
	expect(current_game?.id).toBe('2024-05-31');
	jest.mocked(console.warn).mockClear();
});

test('numbers may come as texts', () => {
	const sent: object = {
		current_game: { id: 8, location: { lat: '1.3', lng: '103.9' }, image: '/street.jpg' },
		last_game_played: { id: 7, score: '128', bonus: null, percentile: null },
	};
	const games = readGames(sent);
	expect(playableGame(games)).toEqual({ id: 8, ...place });
	// A null percentile must stay null, but a null bonus must become undefined, which `toEqual`
	// treats like the absent key.
	expect(games.last_game_played).toEqual({ id: 7, score: 128, percentile: null });
});

test('an end that is no time counts as unknown', () => {
	const games = readGames({
		current_game: { id: 8, end_time: 'soon' },
		last_game_played: { id: 7, end_time: 'soon' },
	});
	expect([games.current_game?.end_time, games.last_game_played?.end_time]).toEqual([
		undefined,
		undefined,
	]);
});

// The current id is 8. An end in the past gives 0 seconds left, and `is_winner` then decides;
// without it the answer is "wait". An unknown end gives `NaN`, which never equals 0, so even a won
// game 7 leads to "play".
test.each([
	['play', 'nothing was played', null],
	['wait', 'the current game was played', { id: 8, end_time: inSeconds(60) }],
	['wait', 'the winner is being drawn', { id: 7, end_time: inSeconds(-1) }],
	['results', 'the last game was lost', { id: 7, end_time: inSeconds(-1), is_winner: false }],
	['winner', 'the last game was won', { id: 7, end_time: inSeconds(-1), is_winner: true }],
	['play', 'the end of the last game is unknown', { id: 7, is_winner: true }],
])('the banner says "%s" when %s', (state, _, last_game_played) => {
	expect(calculateDashboardGameState({ current_game: { id: 8 }, last_game_played })).toBe(state);
});
