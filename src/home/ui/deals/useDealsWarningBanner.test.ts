/*
 * Drives the banner hook with a fake clock through a timeout, a change of place during loading and
 * a dismissal by hand. The steps share one hook and one count of reports, so each depends on those
 * before it.
 */
import { act, renderHook } from '@testing-library/react';
import { defaultHideWarningDelay, useDealsWarningBanner } from './useDealsWarningBanner';

type State = { warningKey?: string; isReady: boolean };

test('the warning disappears after a while, and is reported once each time', () => {
	jest.useFakeTimers();
	const onWarningDismissed = jest.fn();
	const { result, rerender } = renderHook(
		(state: State) => useDealsWarningBanner({ ...state, onWarningDismissed }),
		{ initialProps: { isReady: false } as State },
	);
	// `act` applies the state changes made by timers before the next check.
	const pass = (time: number) => act(() => jest.advanceTimersByTime(time));
	const isShown = () => result.current.isWarningVisible;

	rerender({ isReady: true, warningKey: 'BOS' });
	expect(isShown()).toBe(true);
	pass(defaultHideWarningDelay - 1);
	expect(isShown()).toBe(true);
	pass(1);
	expect([isShown(), onWarningDismissed.mock.calls.length]).toEqual([false, 1]);

	// For another place the warning stays while the reply loads, then gets its full time.
	rerender({ isReady: true, warningKey: 'ANC' });
	// This 4000 and the next make 8000, more than the delay of 5000, so the warning only survives
	// if its timer restarts.
	pass(4000);
	rerender({ isReady: false });
	expect(isShown()).toBe(true);
	rerender({ isReady: true, warningKey: 'LIH' });
	pass(4000);
	expect(isShown()).toBe(true);
	act(() => result.current.hideWarning());
	// A timer left over from before the dismissal would raise the count to 3 here.
	pass(defaultHideWarningDelay);
	expect([isShown(), onWarningDismissed.mock.calls.length]).toEqual([false, 2]);
});
