import { onlineManager } from '@tanstack/react-query';
import { useSyncExternalStore } from 'react';

/** Whether the request cache considers the device online. */
export const useIsOnline = () =>
	useSyncExternalStore(onlineManager.subscribe, () => onlineManager.isOnline());
