import { buildSettings } from '@/core/constants/buildSettings';
import { Constants } from '@/core/constants/Constants';
import { links } from '@/platform/links';

let follow: ((link: string) => void) | undefined;
let launchLink: string | undefined;

/** What an own link asks for; nothing for the links of others. */
export function pathInApp(link: string): string | undefined {
	const { TARVOLIN_CUSTOM_PREFIX } = Constants;
	if (link.startsWith(TARVOLIN_CUSTOM_PREFIX)) return link.slice(TARVOLIN_CUSTOM_PREFIX.length);
	const { webSiteOrigin } = buildSettings;
	const rest = link.slice(webSiteOrigin.length);
	// The site's name may also begin that of another, as in "tarvolin.com.example".
	const isOwn = link.startsWith(webSiteOrigin) && /^($|[/?#])/.test(rest);
	return isOwn ? rest.replace(/^\//, '') : undefined;
}

export const isLink = (text: string) => /^[a-z][\w+.-]*:\/\//i.test(text);

/** To another site. The app's own short links aren't: the service that resolves them brings their long form. */
export const isForeign = (text: string) =>
	isLink(text) &&
	pathInApp(text) === undefined &&
	!text.startsWith(`${buildSettings.shortLinkOrigin}/`);

/**
 * Opens a link that a notification brought. The system isn't asked for the app's own ones: iOS would
 * take those of the web site to the browser, and before the app listens they would be lost.
 */
export async function openLink(link: string): Promise<void> {
	if (pathInApp(link) === undefined) await links.open(link);
	else if (follow) follow(link);
	else launchLink = link;
}

/** The link of a notification that started the app, if it came before anyone could follow it. */
export const getLaunchLink = () => launchLink;

/** Hands each own link to the listener from now on. Returns the function that ends it. */
export function followOwnLinks(listener: (link: string) => void): () => void {
	follow = listener;
	return () => {
		follow = undefined;
	};
}

const parts = /^([^?#]*)(?:\?([^#]*))?(?:#(.*))?$/s;

/** By hand: engines differ in what they take for the host of "tarvolin://flights/NYC". */
export function splitAddress(text: string) {
	const [, path = '', query, fragment = ''] = parts.exec(text) ?? [];
	return { path, query: new URLSearchParams(query), fragment };
}
