import { asyncStore } from '@/platform/asyncStore';
import { createSignal } from '@/platform/createSignal';
import { CACHE_PREFIX } from './Cache';

const data = new Map<string, unknown>();
const changed = createSignal<void>();
let loading = true;

/** Earlier versions stored some texts bare. */
function decode(text: string): unknown {
	try {
		return JSON.parse(text);
	} catch {
		return text;
	}
}

const ignoreFailure = () => {};

/**
 * The device's store, held in memory: reading never waits, and what was written counts at once.
 * A write that the device refuses changes nothing for the running app.
 */
export const SyncStorage = {
	get loading() {
		return loading;
	},

	/** Returns what ends the listening. The listener finds out by itself whether its value is another. */
	subscribe: changed.subscribe,

	/** Once. The cache can be large and waits until it is asked. */
	async init() {
		try {
			const keys = await asyncStore.getAllKeys();
			const entries = await asyncStore.multiGet(
				keys.filter((key) => !key.startsWith(CACHE_PREFIX)),
			);
			for (const [key, text] of entries) {
				// What a service has answered meanwhile is newer.
				if (text !== null && !data.has(key)) data.set(key, decode(text));
			}
		} finally {
			loading = false;
		}
	},

	get: (key: string) => data.get(key),

	set(key: string, value: unknown) {
		data.set(key, value);
		asyncStore.setItem(key, JSON.stringify(value)).catch(ignoreFailure);
		changed.emit();
	},

	/** For secrets: the device's plain store never sees them. */
	setInMemory(key: string, value: unknown) {
		data.set(key, value);
		asyncStore.removeItem(key).catch(ignoreFailure);
		changed.emit();
	},

	remove(key: string) {
		data.delete(key);
		asyncStore.removeItem(key).catch(ignoreFailure);
		changed.emit();
	},

	/** Everything on the device's plain store, the cache and the recent searches too. */
	async clear() {
		data.clear();
		changed.emit();
		const keys = await asyncStore.getAllKeys();
		await Promise.all(keys.map(asyncStore.removeItem));
	},
};
