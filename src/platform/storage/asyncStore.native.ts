/*
 * Hands each call straight to AsyncStorage and returns its promise, so failures there reach the
 * caller as rejections.
 */
import AsyncStorage from '@react-native-async-storage/async-storage';
import type { AsyncStore } from '../contracts/Stores';

export const asyncStore: AsyncStore = {
	getAllKeys: () => AsyncStorage.getAllKeys(),
	getItem: (key) => AsyncStorage.getItem(key),
	multiGet: (keys) => AsyncStorage.multiGet(keys),
	setItem: (key, value) => AsyncStorage.setItem(key, value),
	removeItem: (key) => AsyncStorage.removeItem(key),
};
