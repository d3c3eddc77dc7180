import { addEvent, addShowScreenEvent } from '@/core/analytics/events';
import { Config } from '@/core/config/Config';
import { DeviceProfile } from '@/core/device/DeviceProfile';
import { LocalDataStorage } from '@/core/storage/LocalDataStorage';
import { updateAppTrackingTransparencyStatus } from '@/core/user/userInfo';
import { permissions } from '@/platform/device/permissions';
import { socialSdk } from '@/platform/services/socialSdk';

/** How long after the onboarding the question isn't asked, in milliseconds. */
const graceTime = 24 * 60 * 60 * 1000;

type ATTScreen = 'ATTPermission' | 'ATTPermissionColor';

/**
 * Opens the screen that explains the question. Its button awaits `onClose` and then closes the
 * screen.
 */
type OpenATTScreen = (screen: ATTScreen, params: { onClose: () => Promise<void> }) => void;

let openScreen: OpenATTScreen | undefined;

/** `source` is the screen from which the user is asked. */
async function showATTPromptIfNeeded(source: string): Promise<void> {
	const variant = Config.getATTPermissionVariant();
	if (!DeviceProfile.isIOS || variant === 'none' || !hasGraceTimePassed()) return;
	const status = await permissions.check('tracking').catch(() => undefined);
	if (status !== 'denied') return;
	addShowScreenEvent('ATTPermission');
	const params = { onClose: () => requestPermission(source) };
	if (variant === 'default') {
		openScreen?.('ATTPermission', params);
	} else if (variant === 'color') {
		openScreen?.('ATTPermissionColor', params);
	}
}

function hasGraceTimePassed(): boolean {
	return Date.now() - (LocalDataStorage.onboardingShownTime() ?? 0) > graceTime;
}

/** Never throws, so that the screen always closes. */
async function requestPermission(source: string): Promise<void> {
	const status = await permissions.request('tracking').catch(() => undefined);
	if (status !== 'granted' && status !== 'blocked') return;
	const isAllowed = status === 'granted';
	const result = isAllowed ? 'ok' : 'fail';
	addEvent('att', source, { result });
	addEvent(`att_${result}`, source);
	socialSdk.setAdvertiserTrackingEnabled(isAllowed);
	updateAppTrackingTransparencyStatus(isAllowed);
}

/** Asks for permission to track the user across apps; iOS only. */
export const AppTrackingTransparencyHelper = {
	configure(open: OpenATTScreen) {
		openScreen = open;
		// LDU: limited data use.
		socialSdk.setDataProcessingOptions(['LDU']);
	},
	showATTPromptIfNeeded,
};
