import { queryOptions, useQuery } from '@tanstack/react-query';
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

/** What travel credit could pay now: 0 for whoever isn't signed in, and until it is known. */
export function useRewardsBalance(isSignedIn: boolean): number {
	const { data = 0 } = useQuery(rewardsBalanceQuery(isSignedIn));
	return data;
}
