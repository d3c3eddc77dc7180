import { type QueryClient, queryOptions } from '@tanstack/react-query';
import { acceptReply } from '@/core/backend/ApiResponse';
import { Router } from '@/core/backend/Router';
import type { GameResult } from '../model/gameRules';
import { readGames, type TarvGuesserGamesResponse } from '../model/games';

/** The current game and the last one played. */
export const gamesQuery = queryOptions({
	queryKey: ['TARVGUESSER'],
	queryFn: ({ signal }) =>
		Router.requestJSON<TarvGuesserGamesResponse>('TARVGUESSER', undefined, signal).then(readGames),
	meta: { reportAs: 'DashboardTarvGuesser' },
});

/**
 * Loads the current games, or returns the cached ones if that fails. Cancels a running request,
 * whose reply may be outdated.
 */
export async function reloadGames(cache: QueryClient) {
	await cache.cancelQueries(gamesQuery);
	return cache.fetchQuery(gamesQuery).catch(() => cache.getQueryData(gamesQuery.queryKey));
}

/** Sends the player's answers. */
export async function sendAnswers(
	{ id, answers, time }: GameResult,
	signal: AbortSignal,
): Promise<void> {
	const reply = await Router.requestJSON('TARVGUESSER_POST_RESULTS', { id, answers, time }, signal);
	acceptReply(reply, { mustConfirm: true });
}
