import { createSignal } from '@/platform/createSignal';
import { asyncStore } from '@/platform/storage/asyncStore';
import { CACHE_PREFIX } from './Cache';

const data = new Map<string, unknown>();
const changed = createSignal<void>();
let loading = true;

/** Earlier versions stored some texts without JSON encoding. */
function decode(text: string): unknown {
	try {
		return JSON.parse(text);
	} catch {
		return text;
	}
}

const ignoreFailure = () => {};

/**
 * Holds the device's store in memory, so that reads are synchronous and writes apply at once. A
 * failed write to the device is ignored.
 */
export const SyncStorage = {
	get loading() {
		return loading;
	},

	/**
	 * Calls the listener after every change of any key. Returns the function that ends the
	 * subscription.
	 */
	subscribe: changed.subscribe,

	/** Call it once, at start. Leaves out the cache, which can be large. */
	async init() {
		try {
			const keys = await asyncStore.getAllKeys();
			const entries = await asyncStore.multiGet(
				keys.filter((key) => !key.startsWith(CACHE_PREFIX)),
			);
			for (const [key, text] of entries) {
				// Values written since the start are newer.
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

	/** For secrets, which must not be written to the unencrypted store. */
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

	/**
	 * Clears everything in the device's unencrypted store, including the cache and recent searches.
	 */
	async clear() {
		data.clear();
		changed.emit();
		const keys = await asyncStore.getAllKeys();
		await Promise.all(keys.map(asyncStore.removeItem));
	},
};
