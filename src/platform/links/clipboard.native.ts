/*
 * Reports a failed copy as `false`, so callers need no `catch`.
 */
import { setStringAsync } from 'expo-clipboard';
import type { Clipboard } from '../contracts/Sharing';

export const clipboard: Clipboard = {
	setText: (text) => setStringAsync(text).catch(() => false),
};
