/*
 * Runs the report on simulated iOS versions and counts the requests, which shows both the version
 * limit and the stop after a confirmed report.
 */
import { Router } from '@/core/backend/Router';
import { DeviceProfile } from '@/core/device/DeviceProfile';
import { updateAdServicesAttribution } from './attribution';

test('the advertisement is reported until the backend confirms it, from iOS 14.3 on', async () => {
	const send = jest.spyOn(Router, 'requestJSON').mockResolvedValue({ success: false });
	// Returns the total of requests so far, not those of this run.
	const run = async (major: number, minor: number) => {
		jest.replaceProperty(DeviceProfile, 'isIOS', true);
		jest.replaceProperty(DeviceProfile, 'platformMajorVersionIOS', major);
		jest.replaceProperty(DeviceProfile, 'platformMinorVersionIOS', minor);
		await updateAdServicesAttribution();
		return send.mock.calls.length;
	};
	expect(await run(14, 2)).toBe(0);
	expect(await run(14, 3)).toBe(1);
	send.mockResolvedValue({ success: true });
	expect(await run(17, 0)).toBe(2);
	// The reply before this one confirmed the report, so the total stays at 2.
	expect(await run(17, 0)).toBe(2);
	expect(send).toHaveBeenCalledWith('USER_UPDATE_AD_TOKEN', { ad_data: 'browser-attribution' });
});
