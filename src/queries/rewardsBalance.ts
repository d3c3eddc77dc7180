import { queryOptions } from '@tanstack/react-query';
import { User } from '@/core/user/User';

/** The account of the user's travel credit, in US dollars; null for whoever isn't signed in. */
export const rewardsSummaryQuery = (isSignedIn: boolean) =>
	queryOptions({
		queryKey: ['rewardsSummary', isSignedIn],
		queryFn: async ({ signal }) =>
			(await User.getRewardsSummary({ forceRefresh: true, signal })) ?? null,
	});

/** Of that, what can be spent. */
export const rewardsBalanceQuery = (isSignedIn: boolean) =>
	queryOptions({
		...rewardsSummaryQuery(isSignedIn),
		select: (summary) => summary?.available_balance ?? 0,
	});
