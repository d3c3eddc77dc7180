import { type QueryClient, queryOptions, useQuery } from '@tanstack/react-query';
import { Router } from '@/core/backend/Router';
import { retryUnlessSilent } from '@/queries/retries';
import {
	getStaleTimeUntilNextUTCDay,
	readWinners,
	type SentWinner,
	type TopSavingsWinner,
} from '../model/deals/TopSavingsWinner';

interface TopSavingsWinners {
	winners: readonly TopSavingsWinner[];
	/** Where they left from; absent when they come from anywhere. */
	originIata?: string;
}

const winnersQuery = (from?: string) =>
	queryOptions({
		// Whoever knows no place and whoever finds nobody from it share one entry.
		queryKey: from ? ['FLIGHT_WINNERS', from] : ['FLIGHT_WINNERS'],
		queryFn: ({ client, signal }) => fetchWinners(client, from, signal),
		staleTime: ({ state }) => getStaleTimeUntilNextUTCDay(state.dataUpdatedAt || undefined),
		gcTime: 48 * 60 * 60_000,
	});

async function fetchWinners(
	cache: QueryClient,
	from: string | undefined,
	signal: AbortSignal,
): Promise<TopSavingsWinners> {
	const { data } = await Router.requestJSON<{ data?: (SentWinner | null)[] }>(
		'FLIGHT_WINNERS',
		{ from },
		signal,
	);
	const winners = readWinners(data);
	if (winners.length > 0 || !from) return { winners, originIata: from };
	return cache.fetchQuery(winnersQuery());
}

/** Day by day the traveller who saved the most, from this place if anybody did. */
export const useTopSavingsWinners = (from?: string) =>
	useQuery({
		...winnersQuery(from),
		// Not in `winnersQuery`, which may run within another one: a failure there is tried again and reported once.
		meta: { reportAs: 'DashboardTopSavings.useTopSavingsWinners' },
		retry: retryUnlessSilent,
		// A new day may have begun while there was no connection.
		refetchOnReconnect: true,
		// Those from anywhere stay on show until those from the place are there that has just become known.
		placeholderData: (earlier) => (earlier?.originIata ? undefined : earlier),
	});
