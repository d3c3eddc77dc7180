import { AnalyticsHelper } from '@/core/analytics/AnalyticsHelper';
import { outageText } from '@/core/backend/backendErrors';
import type { FormRecord } from '@/core/backend/encodeData';
import { Constants } from '@/core/constants/Constants';
import { DeviceProfile } from '@/core/device/DeviceProfile';
import { GoogleSignInHelper } from '@/core/user/GoogleSignInHelper';
import { LocalizedStrings } from '@/l10n/LocalizedStrings';
import { SignInCancelled } from '@/platform/contracts/SignInProviders';
import { signInProviders } from '@/platform/services/signInProviders';
import { authenticate, enter, MissingSession, type SignedIn, takeSession } from './signIn';

/** Services whose accounts can be used to sign in. */
export type Provider = 'apple' | 'facebook' | 'google' | 'tiktok';

export const isLoginWithAppleSupported = () =>
	!DeviceProfile.isAndroid && signInProviders.apple.isSupported();

/** Each opens the provider's own dialog and returns the proof that the backend expects. */
const proofs: Record<Provider, () => Promise<FormRecord>> = {
	async apple() {
		const { authorizationCode } = await signInProviders.apple.signIn();
		if (!authorizationCode) throw new SignInCancelled();
		return { apple_access_token: authorizationCode };
	},
	async facebook() {
		const { accessToken = '', authenticationToken = '' } = await signInProviders.facebook.signIn([
			'public_profile',
			'email',
		]);
		return DeviceProfile.isIOS
			? { fb_auth_token: authenticationToken }
			: { fb_access_token: accessToken };
	},
	google: async () => ({ g_access_token: await GoogleSignInHelper.signIn() }),
	async tiktok() {
		const { code, codeVerifier } = await signInProviders.tiktok.authorize(
			Constants.TIKTOK_CALLBACK_URL,
			Constants.TIKTOK_SCOPES,
		);
		return { tiktok_auth_code: code, tiktok_code_verifier: codeVerifier };
	},
};

/**
 * Returns undefined if the user closes the provider's dialog. Rejects with a message for the user.
 */
export async function signInWith(
	provider: Provider,
	/** Called after the provider's dialog, before the request to the backend. */
	onProof: () => void,
): Promise<SignedIn | undefined> {
	const report = (result: string, reason?: object) =>
		AnalyticsHelper.addTapButtonEvent('login', 'Auth', { method: provider, ...reason }, result);
	let reply: Awaited<ReturnType<typeof authenticate>>;
	try {
		const proof = await proofs[provider]();
		onProof();
		reply = await authenticate('AUTH_LOGIN', proof);
	} catch (error) {
		// TikTok doesn't say why a sign-in has failed.
		if (provider === 'tiktok') {
			report('fail');
			throw new Error(outageText(error) ?? LocalizedStrings.errors.somethingWentWrong);
		}
		const isCancelled = error instanceof SignInCancelled;
		report('fail', { reason: isCancelled ? 'canceled' : 'invalid credentials' });
		if (isCancelled) return undefined;
		if (error instanceof MissingSession) throw error;
		throw new Error(outageText(error) ?? LocalizedStrings.auth.invalidEmailOrPassword);
	}
	takeSession(reply);
	report('ok');
	AnalyticsHelper.addLoginEvent(provider);
	return enter(reply);
}
