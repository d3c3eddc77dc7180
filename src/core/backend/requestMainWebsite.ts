import { backendAddress } from './backendAddress';
import { buildUrl } from './buildUrl';
import { requestURL } from './requestURL';

/** Lets the web site count a visit that came through a campaign's link. Nobody waits for it. */
export function requestMainWebsite(parameters: Record<string, string>) {
	requestURL(buildUrl(`${backendAddress()}/`, parameters)).catch(() => {});
}
