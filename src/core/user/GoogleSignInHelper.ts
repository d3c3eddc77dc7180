import { DeviceProfile } from '@/core/device/DeviceProfile';
import { SignInCancelled } from '@/platform/contracts/SignInProviders';
import { signInProviders } from '@/platform/signInProviders';

const { google } = signInProviders;

export const GoogleSignInHelper = {
	/** Completes with the access token that the backend takes for a sign-in. */
	async signIn(): Promise<string> {
		await google.ensureServices();
		await google.signIn();
		const token = await google.getAccessToken();
		if (!DeviceProfile.isAndroid) return token;
		// Android hands out a token that may have expired.
		await google.clearCachedAccessToken(token);
		return google.getAccessToken();
	},

	/** Completes with whether there was anyone to sign out. */
	async logoutIfNeeded(): Promise<boolean> {
		const isSignedIn = google.hasPreviousSignIn();
		if (isSignedIn) await google.signOut();
		return isSignedIn;
	},

	isCancelledError: (error: unknown) => error instanceof SignInCancelled,
};
