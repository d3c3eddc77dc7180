import { backendAddress } from './backendAddress';
import { buildUrl } from './buildUrl';
import type { FormRecord } from './encodeData';
import { operation, type RequestType } from './operations';

/** A GET carries its data in the address, every other method in the body. */
export function getURL(type: RequestType, data?: FormRecord, query?: FormRecord): string {
	const { file, method } = operation(type);
	return buildUrl(`${backendAddress()}/api/${file}`, method === 'GET' ? data : query);
}
