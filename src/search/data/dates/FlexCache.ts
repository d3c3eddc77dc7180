/*
 * Keeps price replies as JSON text for two hours under a key built from the query.
 */
import { buildSettings } from '@/core/constants/buildSettings';
import { Cache } from '@/core/storage/Cache';
import type { FlexReply } from '../../model/dates/FlexReply';
import type { FlexRequestParams } from '../../model/dates/flexParamsWithClampedRange';

const NAMESPACE = `${buildSettings.appId}.flex`;
const EXPIRATION_AGE = 2 * Cache.HOUR;

/**
 * Queries with equal keys share a reply. JFK to CDG on 2025-03-20, one way for one adult, gives
 * "JFKCDG2025-03-20-1-0-0-0".
 */
const cacheKey = (query: FlexRequestParams) =>
	[
		query.from + query.to + query.depart + (query.return ?? ''),
		query['counts[adults]'],
		query['counts[children]'],
		query['counts[infants_lap]'],
		query['counts[infants_seat]'],
	].join('-');

/** Prices of the last two hours: whoever looks around comes back to the same days. */
export const FlexCache = {
	add(reply: FlexReply, query: FlexRequestParams) {
		Cache.set(NAMESPACE, cacheKey(query), JSON.stringify(reply), EXPIRATION_AGE);
	},

	async get(query: FlexRequestParams): Promise<FlexReply | null> {
		const text = await Cache.get(NAMESPACE, cacheKey(query));
		// A missing entry parses as null, so callers treat absent and unreadable entries alike.
		try {
			return JSON.parse(text ?? 'null');
		} catch {
			return null;
		}
	},
};
