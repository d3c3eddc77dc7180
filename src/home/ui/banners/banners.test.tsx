import { cache, WithScreen } from '@test/renderScreen';
import { fireEvent, render } from '@testing-library/react';
import { UserAuthStateContext } from '@/contexts/session';
import { journal } from '@/platform/journal';
import { rewardsSummaryQuery } from '@/queries/rewardsBalance';
import { DashboardBannerMedium } from './DashboardBannerMedium';
import { DashboardBannerSmall } from './DashboardBannerSmall';

function show(balance?: number) {
	const isLoggedIn = balance !== undefined;
	cache.setQueryData(rewardsSummaryQuery(true).queryKey, {
		available_balance: balance ?? 0,
		credit_spent: 0,
		locked_balance: 0,
		total_payout: 0,
	});
	return render(
		<UserAuthStateContext value={{ isLoggedIn, isTikTokLinked: false }}>
			<DashboardBannerSmall showCashback={false} />
			<DashboardBannerMedium />
		</UserAuthStateContext>,
		{ wrapper: WithScreen },
	);
}

test.each([
	['a signed-out user', undefined, 'Join Now ❯', 'Browse deals'],
	['a user without rewards', 0, 'Balance: $0.00', 'Join Now'],
	['a user with rewards', 12.5, 'Balance: $12.50', 'You currently have $12.50 available'],
])('the banners for %s', (_, balance, small, medium) => {
	const [first, second] = show(balance).getAllByRole('button');
	expect(first?.textContent).toContain(small);
	expect(second?.textContent).toContain(medium);
});

test('flights to anywhere need a known origin', () => {
	const [, anywhere] = show().getAllByRole('button');
	if (anywhere) fireEvent.click(anywhere);
	expect(journal.read('analytics', 'logEvent')).toEqual([]);
});
