import { useQuery } from '@tanstack/react-query';
import { rewardsBalanceQuery } from '@/queries/rewardsBalance';

/** The available travel credit: 0 for signed-out users and until it is loaded. */
export function useRewardsBalance(isSignedIn: boolean): number {
	const { data = 0 } = useQuery(rewardsBalanceQuery(isSignedIn));
	return data;
}
