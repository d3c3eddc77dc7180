/*
 * Checks which taps reach the system browser, with a spy in place of its `open`. One test sets the
 * clock by hand to tell double taps from later ones; the other moves fake timers while screens are
 * closing.
 */
import { Platform } from 'react-native';
import { InAppBrowser as SystemBrowser } from 'react-native-inappbrowser-reborn';
import { screenLeaves } from './aboveApp';
import { inAppBrowser } from './inAppBrowser';

const look = { headers: {}, isTablet: false, controlColor: 'white', barColor: 'black' };

test('two quick taps open one page, a later tap opens the next', async () => {
	const open = jest.spyOn(SystemBrowser, 'open').mockResolvedValue({ type: 'cancel' });
	const now = jest.spyOn(Date, 'now');
	// The second tap comes 200 ms after the first and should be dropped. The third comes 4,800 ms
	// later and should open its page.
	for (const time of [10_000, 10_200, 15_000]) {
		now.mockReturnValue(time);
		await inAppBrowser.open(`https://partner.example/${time}`, look);
	}
	expect(open.mock.calls.map(([url]) => url)).toEqual([
		'https://partner.example/10000',
		'https://partner.example/15000',
	]);
});

test('on iPhones, a page opens once all closing screens have left, however often it was tapped', async () => {
	// The test above leaves `Date.now` fixed at 15,000, which would hide the passing of time here.
	jest.mocked(Date.now).mockRestore();
	jest.useFakeTimers();
	const open = jest.spyOn(SystemBrowser, 'open').mockClear();
	const page = 'https://partner.example/';
	const tapAfter = async (milliseconds: number) => {
		await jest.advanceTimersByTimeAsync(milliseconds);
		// Not awaited, since a page may be waiting for timers that only the next step moves on.
		inAppBrowser.open(page, look);
	};
	for (const route of ['notes', 'popup', 'popup']) screenLeaves(route);
	await tapAfter(0);
	expect(open).toHaveBeenCalledTimes(Platform.OS === 'ios' ? 0 : 1);
	if (Platform.OS !== 'ios') return;
	await tapAfter(1000);
	// This makes 1,000 + 199 = 1,199 ms since the screens began to leave. The page is due at
	// 1,200.
	await jest.advanceTimersByTimeAsync(199);
	expect(open).not.toHaveBeenCalled();
	await tapAfter(1);
	await tapAfter(400);
	expect(open).toHaveBeenCalledTimes(1);
	await tapAfter(100);
	expect(open).toHaveBeenCalledTimes(2);
});
