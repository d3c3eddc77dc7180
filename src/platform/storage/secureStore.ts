/*
 * Imitates the secure store in the browser, with the same promises as on a phone. Simulated
 * failures come before the store is touched.
 */
import { createBrowserStore } from '../browser/createBrowserStore';
import { simulatedDevice } from '../browser/simulatedDevice';
import type { SecureStore } from '../contracts/Stores';
import { journal } from '../journal';

// Named "insecure", since the page's scripts can read every store of a browser.
const store = createBrowserStore('insecure');

/**
 * Takes the key but not the value, so that no secret ends up in the journal.
 */
const begin = (call: string, key: string) => {
	journal.write('secureStore', call, { key });
	simulatedDevice.failIfTold('secureStore');
};

export const secureStore: SecureStore = {
	async getItem(key) {
		begin('getItem', key);
		return store.get(key);
	},
	async setItem(key, value) {
		begin('setItem', key);
		store.set(key, value);
	},
	async removeItem(key) {
		begin('removeItem', key);
		store.remove(key);
	},
};
