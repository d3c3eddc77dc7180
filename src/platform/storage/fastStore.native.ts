/*
 * Keeps strings in the default MMKV store, with results returned directly instead of in promises.
 */
import { createMMKV } from 'react-native-mmkv';
import type { FastStore } from '../contracts/Stores';

const store = createMMKV();

export const fastStore: FastStore = {
	get: (key) => store.getString(key),
	set: (key, value) => store.set(key, value),
	remove: (key) => {
		store.remove(key);
	},
	keys: () => store.getAllKeys(),
};
