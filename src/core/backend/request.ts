import type { HttpReply } from '@/platform/contracts/Network';
import { backendAddress } from './backendAddress';
import { buildUrl, type FormRecord } from './encodeData';
import { operation, type RequestType } from './operations';
import { requestURL } from './requestURL';
import { isSessionHandedOver } from './sessionHandOver';

/** A GET carries its data in the address, every other method in the body. */
export function getURL(type: RequestType, data?: FormRecord, query?: FormRecord): string {
	const { file, method } = operation(type);
	return buildUrl(`${backendAddress()}/api/${file}`, method === 'GET' ? data : query);
}

/** Sends one operation of the backend. `query` stands in the address beside a body. */
export async function request(
	type: RequestType,
	data?: FormRecord,
	signal?: AbortSignal,
	query?: FormRecord,
): Promise<HttpReply> {
	await isSessionHandedOver();
	const { method, timeout, retries } = operation(type);
	return requestURL(getURL(type, data, query), { method, data, signal, timeout, retries, type });
}

/** The address to which the backend's redirects have led. */
export async function requestRedirect(...args: Parameters<typeof request>): Promise<string> {
	const { url } = await request(...args);
	return url;
}
