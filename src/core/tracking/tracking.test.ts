/*
 * Runs the tracking question and the start of fraud prevention on a simulated iOS device with a
 * fake clock. The first test follows the question from the grace time through the answer to the
 * backend request, the SDK call and the analytics events. The second makes the service fail once
 * and then counts its starts.
 */
import { Router } from '@/core/backend/Router';
import { LocalDataStorage } from '@/core/storage/LocalDataStorage';
import { simulatedDevice } from '@/platform/browser/simulatedDevice';
import { journal } from '@/platform/journal';
import { fraudPrevention } from '@/platform/services/fraudPrevention';
import { AppTrackingTransparencyHelper } from './AppTrackingTransparencyHelper';
import { initializeForterAndGetDeviceId } from './initializeForterAndGetDeviceId';

jest.mock('@/core/device/DeviceProfile', () => ({
	DeviceProfile: { isIOS: true, isAndroid: false },
}));
const requestJSON = jest.spyOn(Router, 'requestJSON').mockResolvedValue({});
const openScreen = jest.fn();
const hours = (count: number) => count * 60 * 60 * 1000;

// Clearing the mocks forgets their calls but keeps the resolved value of `requestJSON`. The
// journal is cleared last, so nothing from the setup is left in it.
beforeEach(() => {
	jest.clearAllMocks();
	jest.useFakeTimers({ now: hours(100) });
	simulatedDevice.reset();
	simulatedDevice.set({ platform: 'ios' });
	LocalDataStorage.clearAllData();
	AppTrackingTransparencyHelper.configure(openScreen);
	journal.clear();
});

test('the question is asked once, a day after the onboarding', async () => {
	LocalDataStorage.finishOnboarding();
	// Exactly 24 hours is still too early, since the grace time must be exceeded; the next
	// millisecond passes.
	jest.advanceTimersByTime(hours(24));
	await AppTrackingTransparencyHelper.showATTPromptIfNeeded('Dashboard');
	expect(openScreen).not.toHaveBeenCalled();

	jest.advanceTimersByTime(1);
	simulatedDevice.set({ trackingAnswer: 'blocked' });
	await AppTrackingTransparencyHelper.showATTPromptIfNeeded('Dashboard');
	expect(openScreen).toHaveBeenCalledWith('ATTPermissionColor', expect.anything());
	// Stands in for the screen's button: only this call requests the permission.
	await openScreen.mock.calls[0]?.[1].onClose();

	expect(requestJSON).toHaveBeenCalledWith('USER_UPDATE_ATT', {
		advertiser_tracking_enabled: false,
	});
	expect(journal.read('socialSdk').at(-1)?.args).toEqual({ isEnabled: false });
	expect(journal.read('analytics', 'logEvent').map(({ args }) => args.name)).toEqual([
		'screen_view',
		'ev__att__in__dashb0',
		'ev__att_fail__in__dashb',
	]);
	// The grace time is still over, so it is the answered permission, no longer "denied", that
	// keeps the screen shut.
	await AppTrackingTransparencyHelper.showATTPromptIfNeeded('Dashboard');
	expect(openScreen).toHaveBeenCalledTimes(1);
});

// The id is kept in the module, which `beforeEach` doesn't reset: an earlier successful call in
// these tests would make the first one here resolve.
test('fraud prevention starts once, and again only after a failure', async () => {
	const initialize = jest.spyOn(fraudPrevention, 'initialize');
	simulatedDevice.set({ failing: ['fraudPrevention'] });
	await expect(initializeForterAndGetDeviceId()).rejects.toThrow();
	simulatedDevice.set({ failing: [] });

	const id = await initializeForterAndGetDeviceId();
	expect(await initializeForterAndGetDeviceId()).toBe(id);
	// One failed start and one that worked; the third call returned the stored id.
	expect(initialize).toHaveBeenCalledTimes(2);
});
