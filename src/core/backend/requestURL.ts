import { buildSettings } from '@/core/constants/buildSettings';
import { BuildManifest } from '@/core/device/BuildManifest';
import { DeviceProfile } from '@/core/device/DeviceProfile';
import { LocalizedStrings } from '@/l10n/LocalizedStrings';
import type { HttpReply, HttpRequest } from '@/platform/contracts/Network';
import { backendAddress } from './backendAddress';
import { buildUrl, encodeData, type FormRecord } from './encodeData';
import type { RequestMethod, RequestType } from './operations';
import { checkStatus, measured, sendWithin, sendWithRetries } from './send';

export function defaultHeaders(): Record<string, string> {
	const { isAndroid, platformFormattedText, osVersion } = DeviceProfile;
	const platform = isAndroid ? `-${platformFormattedText}` : '';
	return {
		'User-Agent': `Tarvolin${platform}/${BuildManifest.version} (${osVersion})`,
		'Accept-Language': LocalizedStrings.general.language,
		Accept: 'application/json',
	};
}

type RequestOptions = {
	method?: RequestMethod;
	/** Request body; not for GET. */
	data?: FormRecord;
	signal?: AbortSignal;
	/** Override the default headers. */
	headers?: Record<string, string>;
	/** Seconds. */
	timeout?: number;
	/** Number of attempts after the first. */
	retries?: number;
	/** Named in error reports. */
	type?: RequestType;
};

/**
 * Sends one request to any address, also of other services. Throws unless the status means success.
 */
export async function requestURL(url: string, options: RequestOptions = {}): Promise<HttpReply> {
	const { method = 'GET', data = {}, signal, headers, timeout = 30, retries = 0, type } = options;
	const hasBody = method !== 'GET';
	const request: HttpRequest = {
		method,
		signal,
		headers: {
			...defaultHeaders(),
			...hostHeader(url),
			...(hasBody && { 'Content-Type': 'application/x-www-form-urlencoded' }),
			...headers,
		},
		body: hasBody ? encodeData(data) : undefined,
	};
	const time = timeout * 1000;
	const reply = await measured(url, request, () =>
		retries > 0 ? sendWithRetries(retries, time, url, request) : sendWithin(time, url, request),
	);
	return checkStatus(reply, type);
}

/** A developer's server outside the web domain serves several sites and needs the host name. */
function hostHeader(url: string): Record<string, string> {
	const address = backendAddress();
	const isForeign = url.startsWith(address) && !address.endsWith(buildSettings.webDomain);
	return isForeign ? { Host: buildSettings.virtualHost } : {};
}

/** Lets the web site count a visit from a campaign link. Not awaited. */
export function requestMainWebsite(parameters: Record<string, string>) {
	requestURL(buildUrl(`${backendAddress()}/`, parameters)).catch(() => {});
}
