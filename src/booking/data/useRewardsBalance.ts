import { useQuery } from '@tanstack/react-query';
import { rewardsBalanceQuery } from '@/queries/rewardsBalance';

/** What travel credit could pay now: 0 for whoever isn't signed in, and until it is known. */
export function useRewardsBalance(isSignedIn: boolean): number {
	const { data = 0 } = useQuery(rewardsBalanceQuery(isSignedIn));
	return data;
}
