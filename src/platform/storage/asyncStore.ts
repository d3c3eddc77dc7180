/*
 * Keeps the asynchronous store in the browser. Each call passes through begin() first, so it is
 * logged even if it then fails, and a failing call leaves the store untouched.
 */
import { createBrowserStore } from '../browser/createBrowserStore';
import { simulatedDevice } from '../browser/simulatedDevice';
import type { AsyncStore } from '../contracts/Stores';
import { journal } from '../journal';

const store = createBrowserStore('async');

/**
 * This throws at once, but inside async methods, so callers get a rejected promise.
 */
const begin = (call: string, key?: string) => {
	journal.write('asyncStore', call, { key });
	simulatedDevice.failIfTold('asyncStore');
};

export const asyncStore: AsyncStore = {
	async getAllKeys() {
		begin('getAllKeys');
		return store.keys();
	},
	async getItem(key) {
		begin('getItem', key);
		return store.get(key);
	},
	async multiGet(keys) {
		begin('multiGet');
		return keys.map((key) => [key, store.get(key)] as const);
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
