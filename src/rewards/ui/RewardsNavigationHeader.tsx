import { useQuery } from '@tanstack/react-query';
import { useState } from 'react';
import { useUserAuth } from '@/contexts/session';
import { rewardsBalanceQuery } from '@/queries/rewardsBalance';
import { DefaultPriceTextOptionsWithCents } from '@/ui/price/PriceWithCurrencyText';
import { CreditBadge } from './CreditBadge';

/**
 * The user's available credit. After signing in on the open screen, it appears on the next visit.
 */
export function RewardsNavigationHeader() {
	const { isLoggedIn } = useUserAuth();
	const [isShown, setShown] = useState(isLoggedIn);
	if (isShown && !isLoggedIn) setShown(false);
	const { data } = useQuery({ ...rewardsBalanceQuery(true), enabled: isShown });
	if (!isShown || data === undefined) return null;
	return <CreditBadge options={DefaultPriceTextOptionsWithCents} price={data} />;
}
