import { onlineManager } from '@tanstack/react-query';
import { useSyncExternalStore } from 'react';

/** Whether the device has a connection, as the request cache sees it. */
export const useIsOnline = () =>
	useSyncExternalStore(onlineManager.subscribe, () => onlineManager.isOnline());
