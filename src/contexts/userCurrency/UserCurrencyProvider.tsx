/*
 * Supplies the user's currency to the tree below and follows the currency topic.
 */
import type { PropsWithChildren } from 'react';
import { EVENTS_CURRENCY_DID_CHANGE } from '@/core/constants/topics';
import { User } from '@/core/user/User';
import { useAnnouncedValue } from '../useAnnouncedValue';
import { UserCurrencyContext } from './useUserCurrencyContext';

/** Gives the user's own currency to all screens. */
export function UserCurrencyProvider({ children }: PropsWithChildren) {
	// The method itself is passed, not an arrow function around it: a new function at each render
	// would make the hook subscribe again.
	const currency = useAnnouncedValue(EVENTS_CURRENCY_DID_CHANGE, User.getCurrency);
	return <UserCurrencyContext value={currency}>{children}</UserCurrencyContext>;
}
