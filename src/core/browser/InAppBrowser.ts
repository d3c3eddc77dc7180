import { backendAddress } from '@/core/backend/backendAddress';
import { getURL } from '@/core/backend/request';
import { defaultHeaders } from '@/core/backend/requestURL';
import { buildSettings } from '@/core/constants/buildSettings';
import { DeviceProfile } from '@/core/device/DeviceProfile';
import { reportError } from '@/core/errors';
import { urlWithParams } from '@/core/links/outsideLinks';
import { LocalDataStorage } from '@/core/storage/LocalDataStorage';
import { inAppBrowser } from '@/platform/links/inAppBrowser';
import { links } from '@/platform/links/links';

type BrowserColors = { controlColor: string; barColor: string };

let read: () => BrowserColors = () => ({ controlColor: 'white', barColor: 'black' });

/** Read for each page, since the theme can change. */
function browserColors(): BrowserColors {
	return read();
}

/** Called by the entry point, since this module can't import the theme. */
function setBrowserColors(readColors: () => BrowserColors): void {
	read = readColors;
}

/**
 * Whether the address is on our web domain, where a page may get the user's session. Requires
 * HTTPS, except in builds whose own site has none.
 */
function isTarvolinUrl(address: string): boolean {
	const { host, protocol } = new URL(address);
	const { webDomain, webSiteOrigin } = buildSettings;
	const isOwn = host === webDomain || host.endsWith(`.${webDomain}`);
	return isOwn && (protocol === 'https:' || webSiteOrigin.startsWith('http:'));
}

/**
 * A link that signs the user in on the web site and then opens `target`, an address or a path on
 * the backend. It contains the session: never report it. A browser's tabs share their cookies, so
 * there an older session would end the one of a user who has signed in in another tab.
 */
function redirectLink(target: string): string {
	const address = target.startsWith('http') ? target : `${backendAddress()}${target}`;
	const id = inAppBrowser.hasAppCookies ? null : LocalDataStorage.getSessionID();
	const session = encodeURIComponent(id ?? '');
	return `${getURL('GENERAL_REDIRECT')}?session=${session}&next=${encodeURIComponent(toBase64(address))}`;
}

/** Encodes the UTF-8 bytes, since `btoa` can't take other characters. */
function toBase64(text: string): string {
	const bytes = encodeURIComponent(text).replace(/%(..)/g, (_, code) =>
		String.fromCharCode(Number.parseInt(code, 16)),
	);
	return btoa(bytes);
}

/**
 * Opens a web page in the in-app browser, or in the system's browser if that fails. Never throws.
 */
async function open(url: string): Promise<void> {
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
		reportError('InAppBrowser.open', error);
		await links.open(url).catch(() => {});
	}
}

/** Hides the web site's banner that advertises the app. */
function withoutAppBanner(url: string): string {
	return url.startsWith(backendAddress()) ? urlWithParams(url, { smart_banner: 'false' }) : url;
}

function headersFor(url: string): Record<string, string> {
	return {
		'User-Agent': defaultHeaders()['User-Agent'] ?? '',
		...(isTarvolinUrl(url) && { sessionId: LocalDataStorage.getSessionID() ?? '' }),
	};
}

export const InAppBrowser = {
	setColors: setBrowserColors,
	isTarvolinUrl,
	open,
	/** Opens a page of the web site by its path. */
	openBackendUrl: (path: string) => open(`${backendAddress()}${path}`),
	/** Opens a page with the user signed in, such as a booking link. */
	openTarvolinRedirect: (target: string) => open(redirectLink(target)),
};
