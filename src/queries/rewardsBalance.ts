import { queryOptions } from '@tanstack/react-query';
import { User } from '@/core/user/User';

/** The user's travel credit in US dollars; null if not signed in. */
export const rewardsSummaryQuery = (isSignedIn: boolean) =>
	queryOptions({
		queryKey: ['rewardsSummary', isSignedIn],
		queryFn: async ({ signal }) =>
			(await User.getRewardsSummary({ forceRefresh: true, signal })) ?? null,
		// Screens that open together share the reply.
		staleTime: 5000,
	});

/** The part of the travel credit that can be spent. */
export const rewardsBalanceQuery = (isSignedIn: boolean) =>
	queryOptions({
		...rewardsSummaryQuery(isSignedIn),
		select: (summary) => summary?.available_balance ?? 0,
	});
