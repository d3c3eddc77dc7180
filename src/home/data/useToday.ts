import { useSyncExternalStore } from 'react';
import { DateFormatter } from '@/core/dates/DateFormatter';
import { appState } from '@/platform/appState';

/** "YYYY-MM-DD"; whoever comes back to the app days later finds no offers for yesterday. */
export const useToday = () =>
	useSyncExternalStore(appState.subscribe, DateFormatter.dateNowApiFormat);
