/*
 * Renders the popup hook against a simulated device and checks its result while a field has the
 * focus and after the field loses it. Each table row pairs a platform, an API level, a mode and a
 * content height with the expected lift.
 */
import { act, renderHook } from '@testing-library/react';
import type { ModalDisplayMode } from '@/core/constants/topics';
import { DeviceProfile } from '@/core/device/DeviceProfile';
import { simulatedDevice } from '@/platform/browser/simulatedDevice';
import { usePopupLift } from './PubSubModalWrapper';

const keyboardHeight = 300;

beforeEach(() => {
	jest.useFakeTimers();
	// jsdom has no layout and reports a height of 0, so a real one is supplied; the resize event
	// has the window dimensions read again.
	jest.spyOn(document.documentElement, 'clientHeight', 'get').mockReturnValue(innerHeight);
	dispatchEvent(new Event('resize'));
});

// In the second row, only 100 remain free above the popup, which limits the lift although the
// keyboard covers 300.
test.each<[string, number, ModalDisplayMode, number, number]>([
	['android', 35, 'bottom', 200, keyboardHeight],
	['android', 35, 'bottom', innerHeight - 100, 100],
	['android', 35, 'alert', 200, 0],
	['android', 34, 'bottom', 200, 0],
	['ios', 0, 'alert', 200, keyboardHeight / 2],
	['ios', 0, 'bottom', 200, 0],
])(
	'on %s %i the keyboard lifts a popup in mode "%s", %i high, by %i',
	(platform, level, mode, height, lift) => {
		const isIOS = platform === 'ios';
		jest.replaceProperty(DeviceProfile, 'isIOS', isIOS);
		jest.replaceProperty(DeviceProfile, 'isAndroid', !isIOS);
		jest.spyOn(DeviceProfile, 'getApiLevel').mockReturnValue(level);
		simulatedDevice.set({ platform: isIOS ? 'ios' : 'android', keyboardHeight });
		const field = document.body.appendChild(document.createElement('input'));

		const { result } = renderHook(() => usePopupLift(mode, height));
		act(() => field.focus());
		expect(result.current).toBe(lift);
		act(() => field.blur());
		act(() => jest.runAllTimers());
		expect(result.current).toBe(0);
	},
);
