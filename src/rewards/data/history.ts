import { useQuery } from '@tanstack/react-query';
import { acceptReply } from '@/core/backend/ApiResponse';
import { Router } from '@/core/backend/Router';
import { readHistory, type SentHistory } from '../model/history';

async function fetchHistory(params: { tz: number }, signal: AbortSignal) {
	const reply = await Router.requestJSON<{ historyData: SentHistory | null }>(
		'REWARDS_HISTORY',
		params,
		signal,
	);
	return readHistory(acceptReply(reply, { mustConfirm: !reply.historyData }).historyData);
}

/** What has earned rewards, by the calendar of the device. */
export function useAffiliateHistory() {
	// The device may have come to another time zone since.
	'use no memo';
	const params = { tz: new Date().getTimezoneOffset() };
	return useQuery({
		queryKey: ['REWARDS_HISTORY', params],
		queryFn: ({ signal }) => fetchHistory(params, signal),
		meta: { reportAs: 'RequestType.REWARDS_HISTORY' },
	});
}
