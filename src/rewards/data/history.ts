import { useQuery } from '@tanstack/react-query';
import { useSyncExternalStore } from 'react';
import { acceptReply } from '@/core/backend/ApiResponse';
import { Router } from '@/core/backend/Router';
import { appState } from '@/platform/device/appState';
import { readHistory } from '../model/history';

async function fetchHistory(params: { tz: number }, signal: AbortSignal) {
	const reply = await Router.requestJSON<{ historyData: unknown }>(
		'REWARDS_HISTORY',
		params,
		signal,
	);
	return readHistory(acceptReply(reply, { mustConfirm: !reply.historyData }).historyData);
}

const timeZoneOffset = () => new Date().getTimezoneOffset();

/** The bookings that earned or used credit, with dates in the device's time zone. */
export function useAffiliateHistory() {
	// The time zone may change while the app is in the background.
	const params = { tz: useSyncExternalStore(appState.subscribe, timeZoneOffset) };
	return useQuery({
		queryKey: ['REWARDS_HISTORY', params],
		queryFn: ({ signal }) => fetchHistory(params, signal),
		meta: { reportAs: 'RequestType.REWARDS_HISTORY' },
	});
}
