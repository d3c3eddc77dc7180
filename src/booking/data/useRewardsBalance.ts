import { useQuery } from '@tanstack/react-query';
import { User } from '@/core/user/User';

/** What travel credit could pay now: 0 for whoever isn't signed in, and until it is known. */
export function useRewardsBalance(isSignedIn: boolean): number {
	const { data = 0 } = useQuery({
		queryKey: ['rewardsBalance', isSignedIn],
		queryFn: async ({ signal }) => {
			const summary = await User.getRewardsSummary({ forceRefresh: true, signal });
			return summary?.available_balance ?? 0;
		},
		retry: false,
	});
	return data;
}
