import type { QueryClient } from '@tanstack/react-query';
import { createStore } from 'zustand/vanilla';
import { AnalyticsHelper } from '@/core/analytics/AnalyticsHelper';
import { Config } from '@/core/config/Config';
import { pause } from '@/core/delay';
import { LocalDataStorage } from '@/core/storage/LocalDataStorage';
import {
	canTap,
	type GameResult,
	type GuesserAnswer,
	initializeTarvguesserState,
	resultOf,
	runningLevel,
	type Tap,
	type TarvGuesserAction,
	tarvguesserReducer,
} from '../model/gameRules';
import { playableGame, type TarvGuesserGamesResponse } from '../model/games';
import { reloadGames } from './games';

const tickInterval = 1000;
/** Milliseconds until an answer's label disappears. */
const hideAnswerPopupDelay = 1000;
/** Milliseconds between the tap on "Play" and the start of the game. */
const startDelay = 300;

/** The visible map. It judges each tap, and replies through `selectAnswer`. */
export interface TarvGuesserMap {
	tapMapHalf: (direction: Tap) => void;
}

/** Runs the games that are played while the screen is open. */
export class GameSession {
	readonly store = createStore(() =>
		initializeTarvguesserState({
			isTutorialDisplayed: !LocalDataStorage.getTarvguesserTutorialShown(),
			isNegativePointsEnabled: Config.getBooleanValue('isTarvguesserNegativePointsEnabled'),
		}),
	);
	#map: TarvGuesserMap | null = null;
	#closing = new AbortController();
	#ticker?: ReturnType<typeof setInterval>;
	#label?: ReturnType<typeof setTimeout>;

	constructor(
		private readonly cache: QueryClient,
		/** Called once for each finished game. */
		private readonly onFinish: (result: GameResult) => void,
	) {}

	get #state() {
		return this.store.getState();
	}

	readonly mapViewRef = (map: TarvGuesserMap | null) => {
		this.#map = map;
	};

	/** Starts the current game. Returns the backend's reply if it contains no playable game. */
	async start(): Promise<TarvGuesserGamesResponse | undefined> {
		if (this.#state.isStarting) return undefined;
		this.dispatch({ type: 'PREPARE_NEW_GAME' });
		const games = await reloadGames(this.cache);
		if (this.#closing.signal.aborted) return undefined;
		await pause(startDelay, this.#closing.signal);
		AnalyticsHelper.addTapButtonEvent('play_now', 'Tarvguesser');
		const game = playableGame(games);
		this.dispatch({ type: 'START_NEW_GAME', game, now: Date.now() });
		return game ? undefined : games;
	}

	tapMap(direction: Tap) {
		if (!canTap(this.#state)) return;
		this.dispatch({ type: 'TAP_MAP' });
		this.#map?.tapMapHalf(direction);
	}

	selectAnswer(answer: GuesserAnswer) {
		this.dispatch({ type: 'SELECT_ANSWER', answer });
		clearTimeout(this.#label);
		this.#label = setTimeout(() => this.hideAnswerLabel(), hideAnswerPopupDelay);
	}

	hideAnswerLabel() {
		clearTimeout(this.#label);
		const { gameState, game } = this.#state;
		this.dispatch({ type: 'HIDE_ANSWER_LABEL_OR_FINISH' });
		if (!game || this.#state.gameState === gameState) return;
		AnalyticsHelper.addTapButtonEvent('finish', 'Tarvguesser');
		this.onFinish(resultOf(this.#state, game, Date.now()));
	}

	closeTutorial() {
		LocalDataStorage.setTarvguesserTutorialShown(true);
		this.dispatch({ type: 'TUTORIAL_CLOSE' });
	}

	/** Also finishes a game whose last answer's label is still visible. */
	close() {
		this.#closing.abort();
		this.hideAnswerLabel();
		clearInterval(this.#ticker);
	}

	dispatch(action: TarvGuesserAction) {
		const level = runningLevel(this.#state);
		this.store.setState(tarvguesserReducer(this.#state, action), true);
		if (runningLevel(this.#state) === level) return;
		clearInterval(this.#ticker);
		if (runningLevel(this.#state) === undefined) return;
		this.#ticker = setInterval(() => this.#tick(), tickInterval);
	}

	/** The clock shows 0 for one second before the time is up. */
	#tick() {
		if (this.#state.levelTime > 0) this.dispatch({ type: 'TICK_LEVEL_CLOCK' });
		else this.tapMap('timeout');
	}
}
