import { AnalyticsHelper } from '@/core/analytics/AnalyticsHelper';
import { Config } from '@/core/config/Config';
import { DeviceProfile } from '@/core/device/DeviceProfile';
import { initializeForterAndGetDeviceId } from '@/core/tracking/initializeForterAndGetDeviceId';
import { orientation } from '@/platform/orientation';
import { statusBar } from '@/platform/statusBar';
import { QuickActions } from '../quickActions/QuickActions';
import { applyColorScheme } from './applyColorScheme';

/** What the first screen doesn't wait for. */
export function startServices(): void {
	statusBar.set({ content: 'light' });
	// Where a phone can't be held to one orientation, it turns.
	orientation.lock(DeviceProfile.isPad ? 'free' : 'portrait').catch(() => {});
	// After a failure the last known settings hold.
	Config.refreshRemoteValues().then(applyColorScheme, () => {});
	initializeForterAndGetDeviceId().catch((error) =>
		AnalyticsHelper.handleError('ForterSDK.init', error),
	);
	QuickActions.addQuickActionItems();
}
