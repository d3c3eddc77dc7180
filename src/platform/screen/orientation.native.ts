/*
 * Frees the rotation for 'free', and locks the screen upright for any other value.
 */
import { lockAsync, OrientationLock, unlockAsync } from 'expo-screen-orientation';
import type { Orientation } from '../contracts/Screen';

export const orientation: Orientation = {
	lock: (to) => (to === 'free' ? unlockAsync() : lockAsync(OrientationLock.PORTRAIT_UP)),
};
