import { Router } from '@/core/backend/Router';
import { DeviceProfile } from '@/core/device/DeviceProfile';
import { LocalDataStorage } from '@/core/storage/LocalDataStorage';
import { searchAds } from '@/platform/searchAds';

/** Tells the backend, once per installation, which advertisement in Apple's store led to it. */
export async function updateAdServicesAttribution(): Promise<void> {
	if (!isSupported() || LocalDataStorage.getAdTokenSaved()) return;
	const ad_data = await searchAds.getAttribution();
	const { success } = await Router.requestJSON('USER_UPDATE_AD_TOKEN', { ad_data });
	if (success) LocalDataStorage.setAdTokenSaved(true);
}

/** From iOS 14.3 on. */
function isSupported() {
	const { isIOS, platformMajorVersionIOS: major, platformMinorVersionIOS: minor } = DeviceProfile;
	return isIOS && (major > 14 || (major === 14 && minor >= 3));
}
