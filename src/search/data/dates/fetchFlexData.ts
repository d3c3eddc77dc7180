import isEqual from 'fast-deep-equal';
import { Router } from '@/core/backend/Router';
import { buildSettings } from '@/core/constants/buildSettings';
import { Cache } from '@/core/storage/Cache';
import type { FlexReply, FlexRequestParams } from '../../model/dates/flexPrices';

type Request = {
	query: FlexRequestParams;
	cancellation: AbortController;
	reply: Promise<FlexReply>;
};

let running: Request | undefined;

/** Only one request runs at a time: another query cancels it, the same query shares its reply. */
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

/** The running request fails with "Aborted". */
export function cancelFlexDataFetch() {
	running?.cancellation.abort();
	running = undefined;
}

const NAMESPACE = `${buildSettings.appId}.flex`;
const EXPIRATION_AGE = 2 * Cache.HOUR;

const cacheKey = (query: FlexRequestParams) =>
	[
		query.from + query.to + query.depart + (query.return ?? ''),
		query['counts[adults]'],
		query['counts[children]'],
		query['counts[infants_lap]'],
		query['counts[infants_seat]'],
	].join('-');

/** Keeps prices for two hours, since users come back to the same days. */
export const FlexCache = {
	add(reply: FlexReply, query: FlexRequestParams) {
		Cache.set(NAMESPACE, cacheKey(query), JSON.stringify(reply), EXPIRATION_AGE);
	},

	async get(query: FlexRequestParams): Promise<FlexReply | null> {
		const text = await Cache.get(NAMESPACE, cacheKey(query));
		try {
			return JSON.parse(text ?? 'null');
		} catch {
			return null;
		}
	},
};
