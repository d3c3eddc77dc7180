/*
 * Gathers what an account menu needs to know about the user, in three hooks that combine session
 * state, feature switches and queries. Values that make no sense in the current state come back as
 * undefined instead of a stale or zero value.
 */
import { useQuery } from '@tanstack/react-query';
import { useAnnouncedValue, useUserAuth } from '@/contexts/session';
import { useSwitch } from '@/contexts/useSwitch';
import { EVENTS_USER_RECORD_DID_CHANGE } from '@/core/constants/topics';
import { User } from '@/core/user/User';
import { LocalizedStrings } from '@/l10n/LocalizedStrings';
import { useRefreshOnFocus } from '@/navigation/navigation';
import { useIsTokTokLinked, useSponsoredAPI } from '@/queries/creatorProgram';
import { rewardsBalanceQuery } from '@/queries/rewardsBalance';
import { currenciesQuery } from '../../data/menu/currenciesQuery';

const { accounts } = LocalizedStrings;

/** Greets the user by name, or by e-mail address unless it is private. */
function greet(): string {
	// Only a missing first name falls back to the e-mail address. If neither gives any text, the
	// general greeting is used.
	const name = User.getPreferences()?.first_name ?? User.getEmail();
	return name ? accounts.greeting(name) : accounts.greetingsTraveler;
}

export function useUserFacts() {
	const { isLoggedIn } = useUserAuth();
	const greeting = useAnnouncedValue(EVENTS_USER_RECORD_DID_CHANGE, greet);
	return {
		isLoggedIn,
		greeting: isLoggedIn ? greeting : undefined,
		hasPromotions: useSwitch('isPromotionsScreenEnabled'),
		hasPaymentMethods: useSwitch('isPaymentMethodsEnabled'),
		hasCreatorProgram: useSwitch('isTikTokEnabled'),
	};
}

/** The reward balance and the currencies, refreshed on each visit. */
export function useOffers(isLoggedIn: boolean) {
	// `enabled` stops automatic loading only; a manual `refetch` ignores it, which is why the
	// focus handler checks `isLoggedIn` again.
	const rewards = useQuery({ ...rewardsBalanceQuery(isLoggedIn), enabled: isLoggedIn });
	const { data: currencies = [], refetch } = useQuery(currenciesQuery);
	useRefreshOnFocus(() => {
		if (isLoggedIn) rewards.refetch();
		// Currencies that have already arrived are kept, so this only retries after a load that
		// brought none.
		if (currencies.length === 0) refetch();
	});
	// A disabled query can still hold cached data, so the balance is hidden explicitly after
	// signing out.
	return { balance: isLoggedIn ? rewards.data : undefined, currencies };
}

/** The user's data in the creator programme. Without a video, `views` is undefined. */
export function useCreatorFacts(isEnabled: boolean) {
	// With no posts, `views` is undefined rather than 0, which lets callers tell "no video" from
	// "not watched yet".
	const { data } = useSponsoredAPI({ enabled: isEnabled });
	return {
		isLinked: useIsTokTokLinked(),
		views: data?.posts.length ? data.summary.views : undefined,
	};
}
