import { useQuery } from '@tanstack/react-query';
import { useEverySecond } from '@/ui/countdown/Countdown';
import { gamesQuery } from '../data/games';
import {
	calculateInitialSecondsToReveal,
	type Game,
	isWinnerDue,
	type TarvGuesserGamesResponse,
} from '../model/games';

/** Milliseconds from one look at the games to the next. */
const pollInterval = 5000;

/**
 * The games as they are known. The backend is asked again and again while it draws a winner, and until it knows of
 * the game that was `finished` on this phone.
 */
export function useGames(finished?: Game) {
	const isWaiting = (games: TarvGuesserGamesResponse | undefined) =>
		(finished && games?.last_game_played?.id !== finished.id) || (games && isWinnerDue(games));
	const query = useQuery({
		...gamesQuery,
		refetchInterval: ({ state }) => (isWaiting(state.data) ? pollInterval : false),
	});
	// A game may end while nothing else happens.
	useEverySecond(() => String(isWaiting(query.data)));
	return query;
}

/** Whole seconds until a game ends, never below 0; not a number when nobody knows its end. */
export const useSecondsToReveal = (endTime: string | null | undefined) =>
	useEverySecond(() => calculateInitialSecondsToReveal(endTime));
