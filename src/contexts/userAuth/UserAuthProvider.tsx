/*
 * Supplies the login state to the tree below and reads it again whenever the auth topic is
 * published.
 */
import type { PropsWithChildren } from 'react';
import { EVENTS_AUTH_DID_CHANGE } from '@/core/constants/topics';
import { User } from '@/core/user/User';
import { useAnnouncedValue } from '../useAnnouncedValue';
import { type UserAuthState, UserAuthStateContext } from './useUserAuth';

/** Gives the login state to all screens. */
export function UserAuthProvider({ children }: PropsWithChildren) {
	// readState builds a new object at each call, so only the deep comparison in the hook keeps an
	// unchanged state from rendering the consumers.
	const state = useAnnouncedValue(EVENTS_AUTH_DID_CHANGE, readState);
	return <UserAuthStateContext value={state}>{children}</UserAuthStateContext>;
}

/**
 * Stays outside the component because the hook's effect depends on its identity: a new function
 * per render would mean a new subscription per render.
 */
function readState(): UserAuthState {
	return {
		isLoggedIn: User.isLoggedIn(),
		isTikTokLinked: User.getPreferences()?.is_tiktok_linked ?? false,
	};
}
