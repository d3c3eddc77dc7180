import { type QueryClient, queryOptions } from '@tanstack/react-query';
import { acceptReply } from '@/core/backend/ApiResponse';
import { Router } from '@/core/backend/Router';
import type { GameResult } from '../model/gameRules';
import { readGames, type TarvGuesserGamesResponse } from '../model/games';

/** The game that can be played and the one that was. All who show them share this entry. */
export const gamesQuery = queryOptions({
	queryKey: ['TARVGUESSER'],
	queryFn: ({ signal }) =>
		Router.requestJSON<TarvGuesserGamesResponse>('TARVGUESSER', undefined, signal).then(readGames),
	meta: { reportAs: 'DashboardTarvGuesser' },
});

/** The games as they are now, or as they were known last: an answer that is on its way may be an old one. */
export async function reloadGames(cache: QueryClient) {
	await cache.cancelQueries(gamesQuery);
	return cache.fetchQuery(gamesQuery).catch(() => cache.getQueryData(gamesQuery.queryKey));
}

/** Hands in what was played; fails also when the backend doesn't take it. */
export async function sendAnswers(
	{ id, answers, time }: GameResult,
	signal: AbortSignal,
): Promise<void> {
	const reply = await Router.requestJSON('TARVGUESSER_POST_RESULTS', { id, answers, time }, signal);
	acceptReply(reply, { mustConfirm: true });
}
