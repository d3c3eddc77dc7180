import type { HttpReply } from '@/platform/contracts/Network';
import { backendAddress } from './backendAddress';
import { buildUrl, type FormRecord } from './encodeData';
import { operation, type RequestType } from './operations';
import { requestURL } from './requestURL';
import { isSessionHandedOver } from './sessionHandOver';

/** The address of a request. A GET carries its data in the query, other methods in the body. */
export function getURL(type: RequestType, data?: FormRecord, query?: FormRecord): string {
	const { file, method } = operation(type);
	return buildUrl(`${backendAddress()}/api/${file}`, method === 'GET' ? data : query);
}

/** Sends one operation. `query` is added to the address of requests that have a body. */
export async function request(
	type: RequestType,
	data?: FormRecord,
	signal?: AbortSignal,
	query?: FormRecord,
): Promise<HttpReply> {
	await isSessionHandedOver(type);
	const { method, timeout, retries } = operation(type);
	return requestURL(getURL(type, data, query), { method, data, signal, timeout, retries, type });
}

/** Follows the backend's redirects and returns the final address. */
export async function requestRedirect(...args: Parameters<typeof request>): Promise<string> {
	const { url } = await request(...args);
	return url;
}
