import { warnInDevelopment } from '@/core/errors';
import { calculateDashboardGameState, type Game, type TarvGuesserGamesResponse } from './games';

/** Seconds on the clock of each level. */
export const levelTimeout = 10;
/** Levels of one game. */
export const maxAnswers = 12;
const initialPoints = 1;

/** A half of the map. */
type Side = 'left' | 'right';
export type Tap = Side | 'timeout';

/** The map's judgement of one level. */
export interface GuesserAnswer {
	direction: Tap;
	isCorrect: boolean;
	correctAnswer: Side;
}

export interface TarvGuesserState {
	/** "intro" until the first game on this screen starts. */
	gameState: 'intro' | 'game' | 'sending-results';
	/** The current or last game on this screen; replies of the backend don't change it. */
	game?: Game;
	/** Whether the next game is loading. */
	isStarting: boolean;
	answers: readonly GuesserAnswer[];
	totalPoints: number;
	/**
	 * Won or lost by the last answer; absent once its label has disappeared. 0 when a wrong answer
	 * costs nothing.
	 */
	currentPointsEarned?: number;
	/** Seconds left in this level. */
	levelTime: number;
	startTime: number;
	isMapLoaded: boolean;
	isStreetViewLoaded: boolean;
	/** Whether the last tap is waiting for the map's judgement. */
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
	/** Without a game, only resets `isStarting`. */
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
			// A page that has reloaded won't reply to the last tap.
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

/** Right answers double the points; wrong ones halve them or, by a switch, cost nothing. */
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

/**
 * Index of the level whose clock runs; undefined while views load, or the tutorial or results show.
 */
export function runningLevel(state: TarvGuesserState): number | undefined {
	const { gameState, answers, isTutorialDisplayed } = state;
	const isRunning = gameState === 'game' && isGameLoaded(state) && !isTutorialDisplayed;
	return isRunning && answers.length < maxAnswers ? answers.length : undefined;
}

/** One tap at a time: a second one would apply to a view that the player hasn't seen yet. */
export const canTap = (state: TarvGuesserState) =>
	runningLevel(state) !== undefined && !state.isJudging;

/** The result of a finished game, as the backend expects it. */
export interface GameResult {
	id: Game['id'];
	/** See `encodeAnswers`. */
	answers: number;
	/** Seconds, including fractions. */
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

/**
 * One binary digit per level: 1 for the right half. Running out of time counts as a tap on the
 * wrong half.
 */
export function encodeAnswers(answers: readonly GuesserAnswer[]): number {
	const digits = answers.map(({ isCorrect, correctAnswer }) =>
		isCorrect === (correctAnswer === 'right') ? '1' : '0',
	);
	return Number.parseInt(digits.join(''), 2);
}

/** The view to show; undefined while the games are loading. */
export function screenOf(
	{ gameState, game }: TarvGuesserState,
	games: TarvGuesserGamesResponse | undefined,
): 'intro' | 'game' | 'sending-results' | 'results' | undefined {
	if (gameState === 'game') return gameState;
	// Earlier replies don't include the game just finished.
	if (gameState === 'sending-results') {
		return games?.last_game_played?.id === game?.id ? 'results' : gameState;
	}
	if (!games) return undefined;
	return calculateDashboardGameState(games) === 'play' ? 'intro' : 'results';
}
