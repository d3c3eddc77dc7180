/*
 * Renders the cover and moves the app between the front and the background, with and without a
 * reason to hide it. The cover counts as shown while a FullWindowOverlay is in the tree.
 * AboveScreens renders that on iOS only, so other platforms expect none throughout.
 */
import { act } from 'react';
import { AppState, Platform } from 'react-native';
import { FullWindowOverlay } from 'react-native-screens';
import { create } from 'react-test-renderer';
import { AppSwitcherCover } from './AppSwitcherCover';
import { appSwitcher } from './appSwitcher';

test('iPhones show a cover above all screens while another app is in front of a typed card', async () => {
	const listen = jest.spyOn(AppState, 'addEventListener');
	const { root } = await act(() => create(<AppSwitcherCover />));
	const isCovered = () => root.findAllByType(FullWindowOverlay).length > 0;
	const move = (state: 'active' | 'inactive') =>
		act(() => {
			// The component reads the state again when a listener fires, so it must be set first.
			Object.assign(AppState, { currentState: state });
			for (const [, didChange] of listen.mock.calls) didChange(state);
		});

	await move('active');
	const showAgain = await act(() => appSwitcher.hideApp());
	expect(isCovered()).toBe(false);
	await move('inactive');
	expect(isCovered()).toBe(Platform.OS === 'ios');
	await move('active');
	expect(isCovered()).toBe(false);
	await act(showAgain);
	await move('inactive');
	expect(isCovered()).toBe(false);
});
