import { Router } from '@/core/backend/Router';
import { DeviceProfile } from '@/core/device/DeviceProfile';
import { LocalDataStorage } from '@/core/storage/LocalDataStorage';
import { User } from '@/core/user/User';
import { searchAds } from '@/platform/services/searchAds';

/** Reports once per installation which advertisement in the App Store led to it. */
export async function updateAdServicesAttribution(): Promise<void> {
	if (!isSupported() || LocalDataStorage.getAdTokenSaved()) return;
	const ad_data = await searchAds.getAttribution();
	const { success } = await Router.requestJSON('USER_UPDATE_AD_TOKEN', { ad_data });
	if (success) LocalDataStorage.setAdTokenSaved(true);
}

/** Requires iOS 14.3. */
function isSupported() {
	const { isIOS, platformMajorVersionIOS: major, platformMinorVersionIOS: minor } = DeviceProfile;
	return isIOS && (major > 14 || (major === 14 && minor >= 3));
}

let sending: string | undefined;

/** Reports whose link brought the user here, as soon as there is both a link and a session. */
export async function sendReferrerCode(): Promise<void> {
	const link = LocalDataStorage.getReferrerLink();
	const [, query] = link?.split(/[?#]/) ?? [];
	const code = new URLSearchParams(query).get('ref');
	if (!code || link === sending || !User.getSessionID()) return;
	sending = link;
	try {
		// Remove the link even if the backend rejects the code: it would reject it at every start.
		await User.updateReferrer(code);
		// Another link may have been stored meanwhile.
		if (LocalDataStorage.getReferrerLink() === link) LocalDataStorage.setReferrerLink();
	} catch {
		// Keep the link for the next start.
	} finally {
		sending = undefined;
	}
}
