import { useQuery } from '@tanstack/react-query';
import { useUserAuth } from '@/contexts/session';
import { rewardsBalanceQuery } from '@/queries/rewardsBalance';

/**
 * The signed-in user's rewards in US dollars; undefined until they are loaded. All banners share
 * one request.
 */
export function useBalance() {
	const { isLoggedIn } = useUserAuth();
	const { data, isLoading } = useQuery({
		...rewardsBalanceQuery(isLoggedIn),
		enabled: isLoggedIn,
		refetchOnMount: false,
	});
	return { balance: isLoggedIn ? data : undefined, isLoading };
}
