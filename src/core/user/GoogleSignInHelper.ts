import { DeviceProfile } from '@/core/device/DeviceProfile';
import { SignInCancelled } from '@/platform/contracts/SignInProviders';
import { signInProviders } from '@/platform/services/signInProviders';

const { google } = signInProviders;

export const GoogleSignInHelper = {
	/** Resolves with the access token for the backend's sign-in. */
	async signIn(): Promise<string> {
		await google.ensureServices();
		await google.signIn();
		const token = await google.getAccessToken();
		if (!DeviceProfile.isAndroid) return token;
		// Android caches the token, which may have expired.
		await google.clearCachedAccessToken(token);
		return google.getAccessToken();
	},

	/** Resolves with whether a user was signed in. */
	async logoutIfNeeded(): Promise<boolean> {
		const isSignedIn = google.hasPreviousSignIn();
		if (isSignedIn) await google.signOut();
		return isSignedIn;
	},

	isCancelledError: (error: unknown) => error instanceof SignInCancelled,
};
