/*
 * Checks the two rules by which `open` lets a page through to the system browser: a tap within 500
 * ms of the last opening is dropped, and on iOS a page waits for closing screens. Fake timers
 * drive both, and a spy records what got through.
 */
import { Platform } from 'react-native';
import { InAppBrowser as SystemBrowser } from 'react-native-inappbrowser-reborn';
import { screenLeaves } from '../screen/aboveApp';
import { inAppBrowser } from './inAppBrowser';

const look = { headers: {}, isTablet: false, controlColor: 'white', barColor: 'black' };

test('two quick taps open one page, a later tap opens the next, also after the clock was set back', async () => {
	jest.useFakeTimers();
	const open = jest.spyOn(SystemBrowser, 'open').mockResolvedValue({ type: 'cancel' });
	// The taps fall at 0, 200 and 700 ms. Only the second is less than 500 ms after the opening at
	// 0.
	for (const pause of [0, 200, 500]) {
		await jest.advanceTimersByTimeAsync(pause);
		// Moves the wall clock back an hour before each tap. `performance.now` doesn't follow it,
		// so the limit still holds.
		jest.setSystemTime(Date.now() - 3_600_000);
		await inAppBrowser.open(`https://partner.example/${pause}`, look);
	}
	expect(open.mock.calls.map(([url]) => url)).toEqual([
		'https://partner.example/0',
		'https://partner.example/500',
	]);
});

test('on iPhones, a page opens once all closing screens have left, however often it was tapped', async () => {
	jest.useFakeTimers();
	// Each test's time begins at 0, and the test above opened a page later than that.
	jest.advanceTimersByTime(2000);
	const open = jest.spyOn(SystemBrowser, 'open').mockClear();
	const page = 'https://partner.example/';
	const tapAfter = async (milliseconds: number) => {
		await jest.advanceTimersByTimeAsync(milliseconds);
		// Not awaited: `open` resolves only after the page has closed, and a waiting page needs
		// the timers to move on.
		inAppBrowser.open(page, look);
	};
	for (const route of ['notes', 'popup', 'popup']) screenLeaves(route);
	await tapAfter(0);
	expect(open).toHaveBeenCalledTimes(Platform.OS === 'ios' ? 0 : 1);
	if (Platform.OS !== 'ios') return;
	await tapAfter(1000);
	await jest.advanceTimersByTimeAsync(199);
	expect(open).not.toHaveBeenCalled();
	await tapAfter(1);
	// The page opened at 1,200 ms. This tap at 1,600 is still a second one; the next, at 1,700, is
	// exactly 500 ms after the opening and no longer counts as such.
	await tapAfter(400);
	expect(open).toHaveBeenCalledTimes(1);
	await tapAfter(100);
	expect(open).toHaveBeenCalledTimes(2);
});
