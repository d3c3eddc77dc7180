import { warnInDevelopment } from '@/core/errors';
import { calculateDashboardGameState, type Game, type TarvGuesserGamesResponse } from './games';

/** Seconds on the clock of each level. */
export const levelTimeout = 10;
/** Levels of one game. */
export const maxAnswers = 12;
const initialPoints = 1;

/** Half of the map. */
type Side = 'left' | 'right';
export type Tap = Side | 'timeout';

/** How the map has judged one level. */
export interface GuesserAnswer {
	direction: Tap;
	isCorrect: boolean;
	correctAnswer: Side;
}

export interface TarvGuesserState {
	/** "intro": nothing has been played since the screen opened. */
	gameState: 'intro' | 'game' | 'sending-results';
	/** The game in play, or played last: what the backend says meanwhile doesn't change it. */
	game?: Game;
	/** The next game is being looked up. */
	isStarting: boolean;
	answers: readonly GuesserAnswer[];
	totalPoints: number;
	/** Won or lost by the last answer; absent once its label has gone. A wrong answer may cost nothing. */
	currentPointsEarned?: number;
	/** Seconds that are left of the level. */
	levelTime: number;
	startTime: number;
	isMapLoaded: boolean;
	isStreetViewLoaded: boolean;
	/** The map hasn't answered the last tap yet. */
	isJudging: boolean;
	isTutorialDisplayed: boolean;
	/** Whether wrong answers cost points. */
	isNegativePointsEnabled: boolean;
}

export const initializeTarvguesserState = (
	settings: Pick<TarvGuesserState, 'isTutorialDisplayed' | 'isNegativePointsEnabled'>,
): TarvGuesserState => ({
	...settings,
	gameState: 'intro',
	isStarting: false,
	answers: [],
	totalPoints: initialPoints,
	levelTime: levelTimeout,
	startTime: 0,
	isMapLoaded: false,
	isStreetViewLoaded: false,
	isJudging: false,
});

export type TarvGuesserAction =
	| { type: 'PREPARE_NEW_GAME' }
	/** Without a game nothing starts. */
	| { type: 'START_NEW_GAME'; game: Game | undefined; now: number }
	| { type: 'MAP_VIEW_LOADED' }
	| { type: 'STREET_VIEW_LOADED' }
	| { type: 'VIEWS_TAKEN_DOWN' }
	| { type: 'TUTORIAL_CLOSE' }
	| { type: 'TICK_LEVEL_CLOCK' }
	| { type: 'TAP_MAP' }
	| { type: 'SELECT_ANSWER'; answer: GuesserAnswer }
	| { type: 'HIDE_ANSWER_LABEL_OR_FINISH' };

export function tarvguesserReducer(
	state: TarvGuesserState,
	action: TarvGuesserAction,
): TarvGuesserState {
	const next = apply(state, action);
	const level = runningLevel(next);
	return level !== undefined && level !== runningLevel(state)
		? { ...next, levelTime: levelTimeout }
		: next;
}

function apply(state: TarvGuesserState, action: TarvGuesserAction): TarvGuesserState {
	switch (action.type) {
		case 'PREPARE_NEW_GAME':
			return { ...state, isStarting: true };
		case 'START_NEW_GAME':
			if (!action.game) return { ...state, isStarting: false };
			return {
				...state,
				gameState: 'game',
				game: action.game,
				isStarting: false,
				answers: [],
				totalPoints: initialPoints,
				currentPointsEarned: undefined,
				levelTime: levelTimeout,
				startTime: action.now,
			};
		case 'MAP_VIEW_LOADED':
			// Should the page load anew, it knows nothing of the last tap.
			return { ...state, isMapLoaded: true, isJudging: false };
		case 'STREET_VIEW_LOADED':
			return { ...state, isStreetViewLoaded: true };
		case 'VIEWS_TAKEN_DOWN':
			return { ...state, isMapLoaded: false, isStreetViewLoaded: false, isJudging: false };
		case 'TUTORIAL_CLOSE':
			return { ...state, isTutorialDisplayed: false };
		case 'TICK_LEVEL_CLOCK':
			return { ...state, levelTime: Math.max(0, state.levelTime - 1) };
		case 'TAP_MAP':
			return { ...state, isJudging: true };
		case 'SELECT_ANSWER':
			return selectAnswer(state, action.answer);
		case 'HIDE_ANSWER_LABEL_OR_FINISH':
			return {
				...state,
				currentPointsEarned: undefined,
				gameState: isPlayedOut(state) ? 'sending-results' : state.gameState,
			};
	}
}

/** Right answers double the points; wrong ones halve them or cost nothing. */
function selectAnswer(state: TarvGuesserState, answer: GuesserAnswer): TarvGuesserState {
	const { answers, totalPoints, isNegativePointsEnabled } = state;
	if (answers.length >= maxAnswers) {
		warnInDevelopment('Exceeded max number of answers');
		return state;
	}
	const loss = isNegativePointsEnabled ? Math.floor(totalPoints / 2) : 0;
	const change = answer.isCorrect ? totalPoints : 0 - loss;
	return {
		...state,
		answers: [...answers, answer],
		totalPoints: totalPoints + change,
		currentPointsEarned: change,
		isJudging: false,
	};
}

const isPlayedOut = ({ gameState, answers }: TarvGuesserState) =>
	gameState === 'game' && answers.length === maxAnswers;

export const isGameLoaded = ({ isMapLoaded, isStreetViewLoaded }: TarvGuesserState) =>
	isMapLoaded && isStreetViewLoaded;

/** The level, from 0 on, whose clock runs; none while there is something to wait for. */
export function runningLevel(state: TarvGuesserState): number | undefined {
	const { gameState, answers, isTutorialDisplayed } = state;
	const isRunning = gameState === 'game' && isGameLoaded(state) && !isTutorialDisplayed;
	return isRunning && answers.length < maxAnswers ? answers.length : undefined;
}

/** One judgement at a time: of two quick taps the second would count for a view that nobody has seen. */
export const canTap = (state: TarvGuesserState) =>
	runningLevel(state) !== undefined && !state.isJudging;

/** What the backend is told of a game that has been played. */
export interface GameResult {
	id: Game['id'];
	/** The tapped halves, see `encodeAnswers`. */
	answers: number;
	/** Seconds, with their fraction. */
	time: number;
}

export const resultOf = (
	{ answers, startTime }: TarvGuesserState,
	{ id }: Game,
	now: number,
): GameResult => ({
	id,
	answers: encodeAnswers(answers),
	time: (now - startTime) / 1000,
});

/** One binary digit for each level: 1 for the right half. Who ran out of time counts as having tapped the wrong one. */
export function encodeAnswers(answers: readonly GuesserAnswer[]): number {
	const digits = answers.map(({ isCorrect, correctAnswer }) =>
		isCorrect === (correctAnswer === 'right') ? '1' : '0',
	);
	return Number.parseInt(digits.join(''), 2);
}

/** What the screen shows; nothing while the games aren't known. */
export function screenOf(
	{ gameState, game }: TarvGuesserState,
	games: TarvGuesserGamesResponse | undefined,
): 'intro' | 'game' | 'sending-results' | 'results' | undefined {
	if (gameState === 'game') return gameState;
	// Replies from before the end of the game don't know of it.
	if (gameState === 'sending-results') {
		return games?.last_game_played?.id === game?.id ? 'results' : gameState;
	}
	if (!games) return undefined;
	return calculateDashboardGameState(games) === 'play' ? 'intro' : 'results';
}
