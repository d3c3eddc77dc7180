import { useQuery } from '@tanstack/react-query';
import { acceptReply } from '@/core/backend/ApiResponse';
import { Router } from '@/core/backend/Router';
import { readHistory } from '../model/history';

async function fetchHistory(params: { tz: number }, signal: AbortSignal) {
	const reply = await Router.requestJSON<{ historyData: unknown }>(
		'REWARDS_HISTORY',
		params,
		signal,
	);
	return readHistory(acceptReply(reply, { mustConfirm: !reply.historyData }).historyData);
}

/** The bookings that earned or used credit, with dates in the device's time zone. */
export function useAffiliateHistory() {
	// The device's time zone may have changed since the last render.
	'use no memo';
	const params = { tz: new Date().getTimezoneOffset() };
	return useQuery({
		queryKey: ['REWARDS_HISTORY', params],
		queryFn: ({ signal }) => fetchHistory(params, signal),
		meta: { reportAs: 'RequestType.REWARDS_HISTORY' },
	});
}
