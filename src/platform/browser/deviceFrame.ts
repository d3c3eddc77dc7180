import { createStore } from 'zustand/vanilla';
import type { QuickAction } from '../contracts/QuickActions';
import type { StatusBarLook } from '../contracts/Screen';

type DeviceFrame = {
	readonly statusBar: StatusBarLook;
	/** In points; 0 while the keyboard is hidden. */
	readonly keyboardHeight: number;
	readonly quickActions: readonly QuickAction[];
};

/** What a phone shows around the app, drawn by the device panel. */
export const deviceFrame = createStore<DeviceFrame>(() => ({
	statusBar: {},
	keyboardHeight: 0,
	quickActions: [],
}));
