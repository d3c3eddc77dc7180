import { backendAddress } from '@/core/backend/backendAddress';
import { getURL } from '@/core/backend/request';
import { defaultHeaders } from '@/core/backend/requestURL';
import { buildSettings } from '@/core/constants/buildSettings';
import { DeviceProfile } from '@/core/device/DeviceProfile';
import { reportError } from '@/core/errors';
import { urlWithParams } from '@/core/links/outsideLinks';
import { LocalDataStorage } from '@/core/storage/LocalDataStorage';
import { inAppBrowser } from '@/platform/inAppBrowser';
import { links } from '@/platform/links';

type BrowserColors = { controlColor: string; barColor: string };

let read: () => BrowserColors = () => ({ controlColor: 'white', barColor: 'black' });

/** Asked for each page, since the theme can change. */
function browserColors(): BrowserColors {
	return read();
}

/** The theme stands above the services, so the entry point puts its colours in here. */
function setBrowserColors(readColors: () => BrowserColors): void {
	read = readColors;
}

/**
 * On the product's own web domain, where a page may know the user's session. Without encryption others could
 * read it on the way: that is for builds whose own site has none.
 */
function isTarvolinUrl(address: string): boolean {
	const { host, protocol } = new URL(address);
	const { webDomain, webSiteOrigin } = buildSettings;
	const isOwn = host === webDomain || host.endsWith(`.${webDomain}`);
	return isOwn && (protocol === 'https:' || webSiteOrigin.startsWith('http:'));
}

/**
 * A link that signs the user in on the web site and then leads to `target`, an address or a path
 * on the backend. It holds the session: open it, never report it.
 */
function redirectLink(target: string): string {
	const address = target.startsWith('http') ? target : `${backendAddress()}${target}`;
	const session = encodeURIComponent(LocalDataStorage.getSessionID() ?? '');
	return `${getURL('GENERAL_REDIRECT')}?session=${session}&next=${encodeURIComponent(toBase64(address))}`;
}

/** Of the UTF-8 text: `btoa` takes bytes only. */
function toBase64(text: string): string {
	const bytes = encodeURIComponent(text).replace(/%(..)/g, (_, code) =>
		String.fromCharCode(Number.parseInt(code, 16)),
	);
	return btoa(bytes);
}

/** Shows a web page over the app, or in the system's browser when that can't be. Never fails. */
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

export const InAppBrowser = {
	setColors: setBrowserColors,
	isTarvolinUrl,
	open,
	/** A page of the web site, by its path. */
	openBackendUrl: (path: string) => open(`${backendAddress()}${path}`),
	/** A page that the user should meet signed in: booking links above all. */
	openTarvolinRedirect: (target: string) => open(redirectLink(target)),
};
