import { useQuery } from '@tanstack/react-query';
import { AirlinesCache } from './AirlinesCache';

export const airlinesKey = ['airlines'];

/** The airlines that the searches have named so far. */
export const useAirlines = () =>
	useQuery({ queryKey: airlinesKey, queryFn: AirlinesCache.get, networkMode: 'always' }).data ?? [];
