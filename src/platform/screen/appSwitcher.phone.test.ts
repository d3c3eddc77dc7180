/*
 * Checks that overlapping requests reach the system as one hide and one show. Both spies write to
 * one list, which also proves their order.
 */
import * as screenCapture from 'expo-screen-capture';
import { Platform } from 'react-native';
import { appSwitcher } from './appSwitcher';

test('the app stays hidden until every request to hide it has ended', () => {
	const [hide, show] =
		Platform.OS === 'ios'
			? (['enableAppSwitcherProtectionAsync', 'disableAppSwitcherProtectionAsync'] as const)
			: (['preventScreenCaptureAsync', 'allowScreenCaptureAsync'] as const);
	const calls: string[] = [];
	for (const name of [hide, show]) {
		jest.spyOn(screenCapture, name).mockImplementation(async () => {
			calls.push(name);
		});
	}
	const number = appSwitcher.hideApp();
	const code = appSwitcher.hideApp();
	// The count falls from 2 to 1, so nothing is called until the next release brings it to 0.
	number();
	expect(calls).toEqual([hide]);
	code();
	expect(calls).toEqual([hide, show]);
});
