import { Router } from '@/core/backend/Router';
import { DeviceProfile } from '@/core/device/DeviceProfile';
import { LocalDataStorage } from '@/core/storage/LocalDataStorage';
import { User } from '@/core/user/User';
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

let sending: string | undefined;

/** Tells the backend whose link brought the user here, once there is both a link and a session. */
export async function sendReferrerCode(): Promise<void> {
	const link = LocalDataStorage.getReferrerLink();
	const [, query] = link?.split(/[?#]/) ?? [];
	const code = new URLSearchParams(query).get('ref');
	if (!code || link === sending || !User.getSessionID()) return;
	sending = link;
	try {
		// Whatever the backend answers: a code that it refuses would be refused at every start.
		await User.updateReferrer(code);
		// Another link may have come meanwhile.
		if (LocalDataStorage.getReferrerLink() === link) LocalDataStorage.setReferrerLink();
	} catch {
		// The link stays for the next start.
	} finally {
		sending = undefined;
	}
}
