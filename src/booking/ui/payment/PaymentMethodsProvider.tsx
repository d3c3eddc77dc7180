/*
 * Shares one store of saved cards, and the operations on it, through a context. The provider
 * replaces the store when the login flag changes, and also on the leave event, which covers a
 * change of user while the flag stays true. Results of older calls then end up in a store that is
 * no longer shown.
 */
import { createContext, type PropsWithChildren, use, useState } from 'react';
import { useStore } from 'zustand';
import { useUserAuth } from '@/contexts/session';
import { useTopic } from '@/contexts/useTopic';
import { EVENTS_USER_DID_LEAVE } from '@/core/constants/topics';
import { showNotice } from '@/ui/notices/showNotice';
import { createFakePaymentMethodAPI } from '../../data/FakePaymentMethodAPI';
import { createPaymentMethods, type PaymentMethods } from '../../data/paymentMethods';

/**
 * Outside the provider, these calls reject instead of throwing at once.
 */
const notImplemented = () => Promise.reject(new Error('Not implemented'));

const PaymentMethodsContext = createContext<PaymentMethods>(
	createPaymentMethods({
		fetchAllPaymentMethods: notImplemented,
		createPaymentMethod: notImplemented,
		updatePaymentMethod: notImplemented,
		deletePaymentMethod: notImplemented,
	}),
);

const start = (isLoggedIn: boolean) => ({
	isLoggedIn,
	methods: createPaymentMethods(createFakePaymentMethodAPI()),
});

/** Provides the saved cards to all screens, with a new store for each user. */
export function PaymentMethodsProvider({ children }: PropsWithChildren) {
	const { isLoggedIn } = useUserAuth();
	const [session, setSession] = useState(() => start(isLoggedIn));
	// Setting state while rendering makes React render again before the children do, so they don't
	// see the old store. The new session has the current flag, which ends the loop.
	if (session.isLoggedIn !== isLoggedIn) setSession(start(isLoggedIn));
	// Another user may sign in right after.
	useTopic(EVENTS_USER_DID_LEAVE, () => setSession((last) => start(last.isLoggedIn)));
	return <PaymentMethodsContext value={session.methods}>{children}</PaymentMethodsContext>;
}

export function usePaymentMethods() {
	const { store, ...operations } = use(PaymentMethodsContext);
	return { ...useStore(store), ...operations };
}

/** Shows an error about saved cards. A cancelled call isn't an error. */
export function displayError(error: unknown): void {
	// A plain "Aborted" string is recognised too.
	const message = error instanceof Error ? error.message : String(error);
	if (message !== 'Aborted') showNotice(message, 'failure', 3000);
}
