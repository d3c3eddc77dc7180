import { useQuery } from '@tanstack/react-query';
import { Cache } from '@/core/storage/Cache';
import type { AirlineName } from '../../model/anywhere/airlines';

const SPACE = 'com.tarvolin.airlines';
const KEY = 'wildcard-airlines';

/** The airline names for the filters, cached because they rarely change and enlarge replies. */
export const AirlinesCache = {
	add: (airlines: readonly AirlineName[]) =>
		Cache.set(SPACE, KEY, JSON.stringify(airlines), 240 * Cache.HOUR),

	async get(): Promise<AirlineName[]> {
		const text = await Cache.get(SPACE, KEY);
		try {
			const airlines = JSON.parse(text ?? '[]');
			return Array.isArray(airlines) ? airlines : [];
		} catch {
			return [];
		}
	},
};

export const airlinesKey = ['airlines'];

/** The airlines from all searches so far. */
export const useAirlines = () =>
	useQuery({ queryKey: airlinesKey, queryFn: AirlinesCache.get }).data ?? [];
