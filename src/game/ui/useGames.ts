import { useIsFocused } from '@react-navigation/native';
import { useQuery } from '@tanstack/react-query';
import { useEverySecond } from '@/ui/countdown/Countdown';
import { gamesQuery } from '../data/games';
import {
	calculateInitialSecondsToReveal,
	type Game,
	isWinnerDue,
	type TarvGuesserGamesResponse,
} from '../model/games';

/** Milliseconds between requests while waiting for a change. */
const pollInterval = 5000;
const pollIntervalAfterFailure = 30_000;

/**
 * The current games. While its screen is on show, polls the backend while it draws a winner, and
 * until its reply includes the game `finished` on this phone.
 */
export function useGames(finished?: Game) {
	const isOnShow = useIsFocused();
	const isWaiting = (games: TarvGuesserGamesResponse | undefined) =>
		(finished && games?.last_game_played?.id !== finished.id) || (games && isWinnerDue(games));
	const query = useQuery({
		...gamesQuery,
		refetchInterval({ state }) {
			if (!isOnShow || !isWaiting(state.data)) return false;
			return state.status === 'error' ? pollIntervalAfterFailure : pollInterval;
		},
	});
	// Render again when a game ends, which starts the polling.
	useEverySecond(() => String(isWaiting(query.data)));
	return query;
}

/** See `calculateInitialSecondsToReveal`; updates every second. */
export const useSecondsToReveal = (endTime: string | null | undefined) =>
	useEverySecond(() => calculateInitialSecondsToReveal(endTime));
