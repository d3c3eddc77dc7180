/*
 * Stores price histories as JSON under a key made from the query, and returns undefined for
 * whatever can't be read as a list.
 */
import { Cache } from '@/core/storage/Cache';
import type { PriceHistoryPoint } from '../../model/priceHistory/PriceHistoryPoint';
import type { PriceHistoryQuery } from '../../model/priceHistory/PriceHistoryQuery';

const NAMESPACE = 'com.tarvolin.flightPriceHistory';
const EXPIRATION_AGE = 0.5 * Cache.HOUR;

/**
 * A one-way trip from JFK to LAX gives "JFKLAX2030-01-10onewayAA1".
 */
const cacheKey = ({ from, to, depart, return: comeBack = 'oneway', flights }: PriceHistoryQuery) =>
	from + to + depart + comeBack + flights;

/** Past prices that needn't be asked for again, also after a restart. */
export const FlightPriceHistoryCache = {
	EXPIRATION_AGE,

	add: (query: PriceHistoryQuery, points: readonly PriceHistoryPoint[]) =>
		Cache.set(NAMESPACE, cacheKey(query), JSON.stringify(points), EXPIRATION_AGE),

	async get(query: PriceHistoryQuery): Promise<PriceHistoryPoint[] | undefined> {
		const text = await Cache.get(NAMESPACE, cacheKey(query));
		try {
			// A missing entry is parsed as null, which fails the array check like other unusable
			// content.
			const points = JSON.parse(text ?? 'null');
			return Array.isArray(points) ? points : undefined;
		} catch {
			return undefined;
		}
	},
};
