import { queryOptions } from '@tanstack/react-query';
import { User } from '@/core/user/User';

/** The travel credit that the user can spend, in US dollars. */
export const rewardsBalanceQuery = (isSignedIn: boolean) =>
	queryOptions({
		queryKey: ['rewardsBalance', isSignedIn],
		queryFn: async ({ signal }) => {
			const summary = await User.getRewardsSummary({ forceRefresh: true, signal });
			return summary?.available_balance ?? 0;
		},
		retry: false,
	});
