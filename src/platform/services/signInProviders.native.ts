/*
 * Chooses the phone's sign-ins once, when the module loads: the demo's alone, or the demo's with
 * Apple's replaced by the system's own.
 */
import * as AppleAuthentication from 'expo-apple-authentication';
import { Platform } from 'react-native';
import { SignInCancelled, type SignInProviders } from '../contracts/SignInProviders';
import { demoSignIn } from './demoSignIn';
import { isDemo } from './isDemo';

/**
 * Expo rejects with this code when the person closes Apple's dialog.
 */
const isCancelled = (error: unknown) =>
	error instanceof Error && 'code' in error && error.code === 'ERR_REQUEST_CANCELED';

/** Apple's sign-in is part of the system, but needs an account that the demo can do without. */
const apple: SignInProviders['apple'] = {
	isSupported: () => Platform.OS === 'ios',
	async signIn() {
		try {
			const { authorizationCode } = await AppleAuthentication.signInAsync({
				requestedScopes: [
					AppleAuthentication.AppleAuthenticationScope.EMAIL,
					AppleAuthentication.AppleAuthenticationScope.FULL_NAME,
				],
			});
			return { authorizationCode };
		} catch (error) {
			// Cancelling gets the same type as in demoSignIn, so callers handle both alike; other
			// errors pass unchanged.
			throw isCancelled(error) ? new SignInCancelled('Apple sign-in was cancelled.') : error;
		}
	},
};

/**
 * The spread must come first, or the demo's apple would replace this one.
 */
export const signInProviders: SignInProviders = isDemo ? demoSignIn : { ...demoSignIn, apple };
