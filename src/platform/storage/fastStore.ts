/*
 * Keeps the fast store in the browser and logs changes, but not reads.
 */
import { createBrowserStore } from '../browser/createBrowserStore';
import type { FastStore } from '../contracts/Stores';
import { journal } from '../journal';

const store = createBrowserStore('fast');

export const fastStore: FastStore = {
	// Null becomes undefined here, while an empty string stays as it is.
	get: (key) => store.get(key) ?? undefined,
	keys: store.keys,
	set(key, value) {
		journal.write('fastStore', 'set', { key });
		store.set(key, value);
	},
	remove(key) {
		journal.write('fastStore', 'remove', { key });
		store.remove(key);
	},
};
