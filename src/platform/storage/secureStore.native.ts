/*
 * Keeps strings in the system's secure storage.
 */
import * as ExpoSecureStore from 'expo-secure-store';
import type { SecureStore } from '../contracts/Stores';

/**
 * On iOS, items stay readable behind the lock screen once the phone was unlocked after starting.
 */
const options = { keychainAccessible: ExpoSecureStore.AFTER_FIRST_UNLOCK };

export const secureStore: SecureStore = {
	getItem: (key) => ExpoSecureStore.getItemAsync(key, options),
	setItem: (key, value) => ExpoSecureStore.setItemAsync(key, value, options),
	removeItem: (key) => ExpoSecureStore.deleteItemAsync(key, options),
};
