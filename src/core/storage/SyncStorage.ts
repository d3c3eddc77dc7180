import { asyncStore } from '@/platform/asyncStore';

const data = new Map<string, unknown>();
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

	/** Once, before anything is read or written. */
	async init() {
		try {
			const entries = await asyncStore.multiGet(await asyncStore.getAllKeys());
			for (const [key, text] of entries) {
				if (text !== null) data.set(key, decode(text));
			}
		} finally {
			loading = false;
		}
	},

	get: (key: string) => data.get(key),

	set(key: string, value: unknown) {
		data.set(key, value);
		asyncStore.setItem(key, JSON.stringify(value)).catch(ignoreFailure);
	},

	/** For secrets: the device's plain store never sees them. */
	setInMemory(key: string, value: unknown) {
		data.set(key, value);
		asyncStore.removeItem(key).catch(ignoreFailure);
	},

	remove(key: string) {
		data.delete(key);
		return asyncStore.removeItem(key).catch(ignoreFailure);
	},

	getAllKeys: () => [...data.keys()],
};
