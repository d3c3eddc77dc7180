import { asyncStore } from '@/platform/asyncStore';

/** Sets the entries apart from the settings, which share the device's store. */
export const CACHE_PREFIX = 'CACHE_';

const KEY = `${CACHE_PREFIX}EXPIRIES`;

/** When each entry ends, by its key; the one written longest ago comes first. */
export type CacheExpiries = Map<string, number>;

export async function readExpiries(): Promise<CacheExpiries> {
	const text = await asyncStore.getItem(KEY);
	try {
		return new Map(JSON.parse(text ?? '[]'));
	} catch {
		return new Map();
	}
}

export const writeExpiries = (expiries: CacheExpiries) =>
	asyncStore.setItem(KEY, JSON.stringify([...expiries]));
