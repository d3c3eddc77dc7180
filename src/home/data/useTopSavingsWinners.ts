import { type QueryClient, queryOptions, useQuery } from '@tanstack/react-query';
import { Router } from '@/core/backend/Router';
import { retryUnlessSilent } from '@/queries/retries';
import {
	getStaleTimeUntilNextUTCDay,
	readWinners,
	type TopSavingsWinner,
} from '../model/deals/TopSavingsWinner';

interface TopSavingsWinners {
	winners: readonly TopSavingsWinner[];
	/** Where the winners left from; undefined if they come from anywhere. */
	originIata?: string;
}

const winnersQuery = (from?: string) =>
	queryOptions({
		// Users without a location and places without winners share one cache entry.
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
	const { data } = await Router.requestJSON<{ data: unknown }>('FLIGHT_WINNERS', { from }, signal);
	const winners = readWinners(data);
	if (winners.length > 0 || !from) return { winners, originIata: from };
	return cache.fetchQuery(winnersQuery());
}

/** The traveller who saved the most on each day, from this place if it has any. */
export const useTopSavingsWinners = (from?: string) =>
	useQuery({
		...winnersQuery(from),
		// Not part of `winnersQuery`, which can run inside another query: only the outer one should
		// retry and report.
		meta: { reportAs: 'DashboardTopSavings.useTopSavingsWinners' },
		retry: retryUnlessSilent,
		// A new day may have begun while offline.
		refetchOnReconnect: true,
		// Keep the winners from anywhere visible until those from the located place have loaded.
		placeholderData: (earlier) => (earlier?.originIata ? undefined : earlier),
	});
