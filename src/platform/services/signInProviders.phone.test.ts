/*
 * Checks that phones in the demo sign in through an alert, with a spy in place of the person.
 */
import { Alert, Platform } from 'react-native';
import { SignInCancelled } from '../contracts/SignInProviders';
import { signInProviders } from './signInProviders';

test('in the demo, phones ask the person in place of the service', async () => {
	// Presses the button with this text as soon as an alert opens. A later call changes the answer
	// for the alerts after it.
	const press = (answer: string) =>
		jest
			.spyOn(Alert, 'alert')
			.mockImplementation((_title, _text, buttons) =>
				buttons?.find(({ text }) => text === answer)?.onPress?.(),
			);
	press('Continue');
	expect(await signInProviders.facebook.signIn([])).toEqual(
		Platform.OS === 'ios'
			? { authenticationToken: 'demo-facebook-authentication' }
			: { accessToken: 'demo-facebook-access' },
	);
	press('Cancel');
	await expect(signInProviders.tiktok.authorize('', [])).rejects.toThrow(SignInCancelled);
});
