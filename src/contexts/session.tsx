import isEqual from 'fast-deep-equal';
import { createContext, type PropsWithChildren, use, useEffect, useState } from 'react';
import { subscribe, type Topic, unsubscribe } from '@/core/bus/bus';
import { EVENTS_AUTH_DID_CHANGE, EVENTS_CURRENCY_DID_CHANGE } from '@/core/constants/topics';
import { User } from '@/core/user/User';
import type { UserCurrency } from '@/core/user/UserPreferences';

/**
 * A value of the session, read again when its topic is published. This happens at every return to
 * the app, mostly without a change, so an equal value causes no render.
 */
export function useAnnouncedValue<Value, Payload>(topic: Topic<Payload>, read: () => Value): Value {
	const [value, setValue] = useState(read);
	useEffect(() => {
		const readAgain = () => {
			const latest = read();
			setValue((held) => (isEqual(held, latest) ? held : latest));
		};
		const subscription = subscribe(topic, readAgain);
		// Catches events that were published between the first render and the subscription.
		readAgain();
		return () => unsubscribe(subscription);
	}, [topic, read]);
	return value;
}

type UserAuthState = { isLoggedIn: boolean; isTikTokLinked: boolean };

export const UserAuthStateContext = createContext<UserAuthState>({
	isLoggedIn: false,
	isTikTokLinked: false,
});

export const useUserAuth = () => use(UserAuthStateContext);

export function UserAuthProvider({ children }: PropsWithChildren) {
	const state = useAnnouncedValue(EVENTS_AUTH_DID_CHANGE, readState);
	return <UserAuthStateContext value={state}>{children}</UserAuthStateContext>;
}

function readState(): UserAuthState {
	return {
		isLoggedIn: User.isLoggedIn(),
		isTikTokLinked: User.getPreferences()?.is_tiktok_linked ?? false,
	};
}

/** A checkout with amounts in another currency provides its own value to its screens. */
export const UserCurrencyContext = createContext<UserCurrency>({
	currency_code: 'USD',
	currency_rate: 1,
});

/** The currency in which this screen shows prices. */
export const useUserCurrencyContext = () => use(UserCurrencyContext);

export function UserCurrencyProvider({ children }: PropsWithChildren) {
	const currency = useAnnouncedValue(EVENTS_CURRENCY_DID_CHANGE, User.getCurrency);
	return <UserCurrencyContext value={currency}>{children}</UserCurrencyContext>;
}
