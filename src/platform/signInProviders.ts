import { askPerson } from './askPerson';
import { createBrowserStore } from './browser/createBrowserStore';
import { SignInCancelled, type SignInProviders } from './contracts/SignInProviders';
import { journal } from './journal';
import { simulatedDevice } from './simulatedDevice';

const signedIn = createBrowserStore('sign-in');

const chooseAccount = async (provider: string, ...others: readonly string[]) => {
	journal.write('signInProviders', 'signIn', { provider });
	simulatedDevice.failIfTold('signIn');
	const answer = await askPerson(
		`Sign in with ${provider}`,
		['A made-up account, for this browser only.'],
		['Cancel', ...others, 'Continue'],
	);
	if (answer === 'Cancel') throw new SignInCancelled(`${provider} sign-in was cancelled.`);
	return answer;
};

export const signInProviders: SignInProviders = {
	facebook: {
		async signIn() {
			await chooseAccount('Facebook');
			return simulatedDevice.get('platform') === 'ios'
				? { authenticationToken: 'demo-facebook-authentication' }
				: { accessToken: 'demo-facebook-access' };
		},
	},
	apple: {
		isSupported: () => simulatedDevice.get('platform') === 'ios',
		async signIn() {
			await chooseAccount('Apple');
			return { authorizationCode: 'demo-apple-code' };
		},
	},
	google: {
		async ensureServices() {},
		async signIn() {
			await chooseAccount('Google');
			signedIn.set('google', 'true');
		},
		getAccessToken: async () => 'demo-google-access',
		async clearCachedAccessToken() {
			journal.write('signInProviders', 'clearCachedAccessToken');
		},
		hasPreviousSignIn: () => signedIn.get('google') !== null,
		async signOut() {
			journal.write('signInProviders', 'signOut', { provider: 'Google' });
			signedIn.remove('google');
		},
	},
	tiktok: {
		async authorize() {
			// If the user leaves TikTok's app in another way, there is never an answer.
			if ((await chooseAccount('TikTok', 'Never answer')) === 'Never answer') {
				await new Promise(() => {});
			}
			return { code: 'demo-tiktok-code', codeVerifier: 'demo-tiktok-verifier' };
		},
	},
};
