/*
 * Signs people in through Apple's system dialog on iOS and returns the authorization code. The
 * calls that need another provider all reject through notBound. A request that Apple reports as
 * cancelled becomes SignInCancelled, so callers can tell it from a failure.
 */
import * as AppleAuthentication from 'expo-apple-authentication';
import { Platform } from 'react-native';
import { SignInCancelled, type SignInProviders } from './contracts/SignInProviders';

const isCancelled = (error: unknown) =>
	error instanceof Error && 'code' in error && error.code === 'ERR_REQUEST_CANCELED';

/**
 * Being async, it rejects instead of throwing, and `never` lets it fit methods with different
 * results.
 */
const notBound = async (): Promise<never> => {
	throw new Error('This sign-in needs an account with its maker, and none is bound to this build.');
};

/** Apple's sign-in is part of the system. The others aren't connected yet: add their SDKs here. */
export const signInProviders: SignInProviders = {
	apple: {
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
				// Errors other than a cancelled request go on unchanged.
				throw isCancelled(error) ? new SignInCancelled('Apple sign-in was cancelled.') : error;
			}
		},
	},
	facebook: { signIn: notBound },
	google: {
		ensureServices: notBound,
		signIn: notBound,
		getAccessToken: notBound,
		clearCachedAccessToken: notBound,
		// These two answer without an SDK: nobody has signed in before, so there is nobody to sign
		// out.
		hasPreviousSignIn: () => false,
		async signOut() {},
	},
	tiktok: { authorize: notBound },
};
