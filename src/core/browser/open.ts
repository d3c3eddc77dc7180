import { handleError } from '@/core/analytics/handleError';
import { backendAddress } from '@/core/backend/backendAddress';
import { defaultHeaders } from '@/core/backend/defaultHeaders';
import { DeviceProfile } from '@/core/device/DeviceProfile';
import { urlWithParams } from '@/core/links/urlWithParams';
import { LocalDataStorage } from '@/core/storage/LocalDataStorage';
import { inAppBrowser } from '@/platform/inAppBrowser';
import { links } from '@/platform/links';
import { browserColors } from './browserColors';
import { isTarvolinUrl } from './isTarvolinUrl';

/** Shows a web page over the app, or in the system's browser when that can't be. Never fails. */
export async function open(url: string): Promise<void> {
	try {
		if (!(await inAppBrowser.isAvailable())) {
			throw new Error('The in-app browser is not available.');
		}
		await inAppBrowser.open(withoutAppBanner(url), {
			headers: headersFor(url),
			isTablet: DeviceProfile.isPad,
			...browserColors(),
		});
	} catch (error) {
		handleError('InAppBrowser.open', error);
		await links.open(url).catch(() => {});
	}
}

/** The web site offers the app to its visitors; these have it. */
function withoutAppBanner(url: string): string {
	return url.startsWith(backendAddress()) ? urlWithParams(url, { smart_banner: 'false' }) : url;
}

function headersFor(url: string): Record<string, string> {
	return {
		'User-Agent': defaultHeaders()['User-Agent'] ?? '',
		...(isTarvolinUrl(url) && { sessionId: LocalDataStorage.getSessionID() ?? '' }),
	};
}
