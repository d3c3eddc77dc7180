import { buildSettings } from '@/core/constants/buildSettings';
import { Constants } from '@/core/constants/Constants';
import { links } from '@/platform/links/links';

let follow: ((link: string) => void) | undefined;
let launchLink: string | undefined;

/** The path of one of the app's links; undefined for other links. */
export function pathInApp(link: string): string | undefined {
	const [, scheme = '', host = '', rest = ''] = /^(\w+:\/\/)([^/?#]*)(.*)$/s.exec(link) ?? [];
	if (scheme.toLowerCase() === Constants.TARVOLIN_CUSTOM_PREFIX) return host + rest;
	const [, webSite] = buildSettings.webSiteOrigin.split('//');
	const isOwn = /^https?:/i.test(scheme) && host.toLowerCase() === webSite;
	return isOwn ? rest.replace(/^\//, '') : undefined;
}

/** Links that end in a name, a referrer or a campaign, which may end in any sign and script. */
const openEnd = /(\/hotels?\/\d+\/|[?&](ref|utm_\w+)=)[^/?&#]*$/i;

/**
 * What texts put right behind a link: signs, and words of languages without blanks. Both may be
 * encoded. No token, flight code or accented letter ends like this.
 */
const tail =
	/(?:[.,:;!?)\]>"'»]|%(?:2[27]|3E|5D|C2%BB))*(?:(?:[\u2000-\uffff]|%(?:E[2-9A-F]|F))[^/&=#]*)?$/i;

/** Undoes what mail programs and texts do to links on their way. */
export function repairLink(link: string): string {
	const readable = link.replaceAll('&amp;', '&').replace(/%23(?=trip[\w-]*=)/, '#');
	return openEnd.test(readable) ? readable : readable.replace(tail, '');
}

export const isLink = (text: string) => /^[a-z][\w+.-]*:\/\//i.test(text);

/**
 * Opens the link of a notification. The app's own links don't go through the system: iOS would open
 * web links in the browser, and they would get lost before the app has subscribed.
 */
export async function openLink(link: string): Promise<void> {
	if (pathInApp(link) === undefined) await links.open(link);
	else if (follow) follow(link);
	else launchLink = link;
}

/**
 * The link of the notification that started the app, if it arrived before `followOwnLinks` was
 * called.
 */
export const getLaunchLink = () => launchLink;

/** Calls the listener for each of the app's links. Returns an unsubscribe function. */
export function followOwnLinks(listener: (link: string) => void): () => void {
	follow = listener;
	return () => {
		follow = undefined;
	};
}

const parts = /^([^?#]*)(?:\?([^#]*))?(?:#(.*))?$/s;

/** Parsed by hand: JavaScript engines disagree about the host in "tarvolin://flights/NYC". */
export function splitAddress(text: string) {
	const [, path = '', query, fragment = ''] = parts.exec(text) ?? [];
	return { path, query: new URLSearchParams(query), fragment };
}
