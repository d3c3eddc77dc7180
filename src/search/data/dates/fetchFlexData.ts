import isEqual from 'fast-deep-equal';
import { Router } from '@/core/backend/Router';
import type { FlexReply } from '../../model/dates/FlexReply';
import type { FlexRequestParams } from '../../model/dates/flexParamsWithClampedRange';

type Request = {
	query: FlexRequestParams;
	cancellation: AbortController;
	reply: Promise<FlexReply>;
};

let running: Request | undefined;

/** One request at a time: another query cancels it, the same one shares its reply. */
export function fetchFlexData(query: FlexRequestParams): Promise<FlexReply> {
	if (running && isEqual(running.query, query)) return running.reply;
	cancelFlexDataFetch();
	const cancellation = new AbortController();
	const type = query.return ? 'FLIGHT_FLEX_LAZY' : 'FLIGHT_FLEX';
	const reply = Router.requestJSON<FlexReply>(type, query, cancellation.signal);
	const request = { query, cancellation, reply };
	running = request;
	const end = () => {
		if (running === request) running = undefined;
	};
	reply.then(end, end);
	return reply;
}

/** The request under way fails with "Aborted". */
export function cancelFlexDataFetch() {
	running?.cancellation.abort();
	running = undefined;
}
