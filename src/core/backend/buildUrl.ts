import { encodeData, type FormRecord } from './encodeData';

/** A query without members still adds its "?". */
export function buildUrl(address: string, query?: FormRecord): string {
	return query ? `${address}?${encodeData(query)}` : address;
}
