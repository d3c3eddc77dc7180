import { useSyncExternalStore } from 'react';
import { DateFormatter } from '@/core/dates/DateFormatter';
import { appState } from '@/platform/device/appState';

/**
 * "YYYY-MM-DD", updated when the app comes to the front, so that a screen left open for days
 * drops past dates.
 */
export const useToday = () =>
	useSyncExternalStore(appState.subscribe, DateFormatter.dateNowApiFormat);
