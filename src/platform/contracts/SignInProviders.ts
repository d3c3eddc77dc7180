/** Thrown when the user closes the provider's dialog. */
export class SignInCancelled extends Error {
	override name = 'SignInCancelled';
}

/**
 * Every sign-in rejects with `SignInCancelled` when the user cancels, and with another error
 * otherwise. Facebook, Google and TikTok aren't connected: only the demo offers them.
 */
export type SignInProviders = {
	readonly facebook: {
		/**
		 * The limited login of iOS returns an authentication token, the regular one an access token.
		 */
		signIn(
			permissions: readonly string[],
		): Promise<{ readonly accessToken?: string; readonly authenticationToken?: string }>;
	};
	readonly apple: {
		isSupported(): boolean;
		/** Requests the e-mail address and the full name. */
		signIn(): Promise<{ readonly authorizationCode: string | null }>;
	};
	readonly google: {
		/** Lets the system offer an update if Google's services are too old. */
		ensureServices(): Promise<void>;
		signIn(): Promise<void>;
		getAccessToken(): Promise<string>;
		/** The next `getAccessToken` then returns a new one. */
		clearCachedAccessToken(token: string): Promise<void>;
		hasPreviousSignIn(): boolean;
		signOut(): Promise<void>;
	};
	readonly tiktok: {
		authorize(
			redirectUrl: string,
			scopes: readonly string[],
		): Promise<{ readonly code: string; readonly codeVerifier: string }>;
	};
};
