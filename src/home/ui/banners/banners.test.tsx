/*
 * Renders the banners with a chosen login state and balance and checks their texts, then checks
 * where the offers lead. The balance is put into the query cache beforehand, so the texts can be
 * read right after rendering.
 */
import { cache, renderScreen, WithScreen } from '@test/renderScreen';
import { act, fireEvent, render, screen, waitFor } from '@testing-library/react';
import { UserAuthStateContext } from '@/contexts/session';
import { SuggestionsViewType } from '@/core/constants/SuggestionsViewType';
import { navigationRef } from '@/navigation/navigation';
import { rewardsSummaryQuery } from '@/queries/rewardsBalance';
import { DashboardShortcuts } from '../searches/DashboardShortcuts';
import { DashboardBannerMedium } from './DashboardBannerMedium';
import { DashboardBannerSmall } from './DashboardBannerSmall';

/**
 * No balance means signed out, while 0 means signed in without rewards, hence the comparison with
 * undefined.
 */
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
	// Relies on the order in show: the small banner's button comes first.
	const [first, second] = show(balance).getAllByRole('button');
	expect(first?.textContent).toContain(small);
	expect(second?.textContent).toContain(medium);
});

const Offers = () => (
	<>
		<DashboardBannerMedium />
		<DashboardShortcuts />
	</>
);

test('without a known location, offers open the search form', async () => {
	renderScreen({ Offers, Search: () => null });
	for (const [offer, viewType] of [
		[/Browse deals/, SuggestionsViewType.FLIGHTS],
		['Hotel Deals', SuggestionsViewType.HOTELS],
		['Discover', SuggestionsViewType.FLIGHTS],
	] as const) {
		// The banner's name also contains its title and subtitle, so it needs a pattern; a plain
		// string has to match the whole name.
		fireEvent.click(screen.getByRole('button', { name: offer }));
		// Retries, because the route may change after the click has returned.
		await waitFor(() =>
			expect(navigationRef.getCurrentRoute()).toMatchObject({
				name: 'Search',
				params: { viewType },
			}),
		);
		// Returns to the offers, so the next round can find its button.
		act(() => navigationRef.goBack());
	}
});
