/** The person closed the provider's own dialog. */
export class SignInCancelled extends Error {
	override name = 'SignInCancelled';
}

/** Every sign-in fails with `SignInCancelled` when the person gives up, and with another error otherwise. */
export type SignInProviders = {
	readonly facebook: {
		/** The limited login of iOS gives an authentication token, the usual one an access token. */
		signIn(
			permissions: readonly string[],
		): Promise<{ readonly accessToken?: string; readonly authenticationToken?: string }>;
	};
	readonly apple: {
		isSupported(): boolean;
		/** Asks for e-mail and full name. */
		signIn(): Promise<{ readonly authorizationCode: string | null }>;
	};
	readonly google: {
		/** Lets the system offer its update when Google's services are too old. */
		ensureServices(): Promise<void>;
		signIn(): Promise<void>;
		getAccessToken(): Promise<string>;
		/** The next `getAccessToken` then brings a fresh one. */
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
