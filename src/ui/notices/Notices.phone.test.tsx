/*
 * Mounts `Notices` with fake timers and follows two equal messages from their overlay to their
 * removal.
 */
import { act } from 'react';
import { AccessibilityInfo, Platform } from 'react-native';
import { FullWindowOverlay } from 'react-native-screens';
import { create } from 'react-test-renderer';
import { Notices } from './Notices';
import { showNotice } from './showNotice';

test('a notice covers everything that is open on iPhones, and disappears by itself', async () => {
	jest.useFakeTimers();
	const notices = await act(() => create(<Notices />));
	const overlays = () => notices.root.findAllByType(FullWindowOverlay);
	const isIOS = Platform.OS === 'ios';

	await act(() => showNotice('Saved'));
	const [first] = overlays();
	expect(!!first).toBe(isIOS);
	// The same text again raises `count`, so on iOS the overlay must be a new instance.
	await act(() => showNotice('Saved'));
	expect(isIOS && overlays()[0] === first).toBe(false);
	expect(JSON.stringify(notices.toJSON())).toContain('Saved');
	expect(AccessibilityInfo.announceForAccessibility).toHaveBeenLastCalledWith('Saved');

	// 225 ms in, 1850 ms on view and 225 ms out make 2300 ms, less than 3000.
	await act(() => jest.advanceTimersByTimeAsync(3000));
	expect(notices.toJSON()).toBeNull();
});
