/*
 * Holds the context of the login state and its reader; without a provider above, the user counts
 * as signed out.
 */
import { createContext, use } from 'react';

export type UserAuthState = { isLoggedIn: boolean; isTikTokLinked: boolean };

export const UserAuthStateContext = createContext<UserAuthState>({
	isLoggedIn: false,
	isTikTokLinked: false,
});

export const useUserAuth = () => use(UserAuthStateContext);
