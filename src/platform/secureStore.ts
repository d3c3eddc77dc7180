import { createBrowserStore } from './browser/createBrowserStore';
import type { SecureStore } from './contracts/Stores';
import { journal } from './journal';
import { simulatedDevice } from './simulatedDevice';

// Browsers have no store that a page's own scripts can't read: the name says so to whoever finds it.
const store = createBrowserStore('insecure');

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
