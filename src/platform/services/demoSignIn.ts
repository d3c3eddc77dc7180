/*
 * Stands in for the sign-in services by asking the person in a dialog and returning fixed demo
 * credentials. Every sign-in goes through chooseAccount, which journals the attempt, fails if told
 * to and turns Cancel into SignInCancelled, so the code after it only runs once the person has
 * agreed. Google alone keeps state: a flag in memory that a sign-in sets and a sign-out clears.
 */
import { SignInCancelled, type SignInProviders } from '../contracts/SignInProviders';
import { deviceFacts } from '../device/deviceFacts';
import { journal } from '../journal';
import { askPerson } from '../screen/askPerson';
import { isToldToFail } from './isToldToFail';

const isIOS = () => deviceFacts.platform === 'ios';

let isSignedInWithGoogle = false;

const chooseAccount = async (provider: string, ...others: readonly string[]) => {
	journal.write('signInProviders', 'signIn', { provider });
	// Checked before the dialog opens, so a told failure rejects without a question.
	if (isToldToFail('signIn')) throw new Error('The sign-in was told to fail.');
	const answer = await askPerson(
		`Sign in with ${provider}`,
		['A made-up account of the demo.'],
		['Cancel', ...others, 'Continue'],
	);
	// Cancelling has its own error type, so that callers can tell it from a failure.
	if (answer === 'Cancel') throw new SignInCancelled(`${provider} sign-in was cancelled.`);
	return answer;
};

/** Asks the person in place of each service. The demo's backend accepts these accounts. */
export const demoSignIn: SignInProviders = {
	facebook: {
		async signIn() {
			await chooseAccount('Facebook');
			// iOS gets an authentication token and other platforms an access token, never both.
			return isIOS()
				? { authenticationToken: 'demo-facebook-authentication' }
				: { accessToken: 'demo-facebook-access' };
		},
	},
	apple: {
		isSupported: isIOS,
		async signIn() {
			await chooseAccount('Apple');
			return { authorizationCode: 'demo-apple-code' };
		},
	},
	google: {
		async ensureServices() {},
		async signIn() {
			await chooseAccount('Google');
			isSignedInWithGoogle = true;
		},
		getAccessToken: async () => 'demo-google-access',
		async clearCachedAccessToken() {
			journal.write('signInProviders', 'clearCachedAccessToken');
		},
		hasPreviousSignIn: () => isSignedInWithGoogle,
		async signOut() {
			journal.write('signInProviders', 'signOut', { provider: 'Google' });
			isSignedInWithGoogle = false;
		},
	},
	tiktok: {
		async authorize() {
			// If the user leaves TikTok's app in another way, there is never an answer.
			if ((await chooseAccount('TikTok', 'Never answer')) === 'Never answer') {
				// This promise never settles, so authorize stays pending and the return below
				// isn't reached.
				await new Promise(() => {});
			}
			return { code: 'demo-tiktok-code', codeVerifier: 'demo-tiktok-verifier' };
		},
	},
};
