import { backendAddress } from './backendAddress';
import { buildUrl } from './buildUrl';
import { requestURL } from './requestURL';

/** Lets the web site count a visit that came through a campaign's link. Nobody waits for it. */
export function requestMainWebsite(parameters: Record<string, string>) {
	const site = `${backendAddress().replace('/api', '')}/`;
	requestURL(buildUrl(site, parameters)).catch(() => {});
}
