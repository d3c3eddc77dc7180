import { queryOptions, useQuery } from '@tanstack/react-query';
import { Router } from '@/core/backend/Router';
import { readSavedTravelers, type SavedTravelers } from '../model/savedTravelers';

/** The account's saved travellers, and the frequent-flyer programmes that travellers can be in. */
export const travelersQuery = queryOptions({
	queryKey: ['travelers'],
	queryFn: async (): Promise<SavedTravelers> =>
		readSavedTravelers(await Router.requestJSON('USER_PROFILE_TRAVELERS')),
	meta: { reportAs: 'RequestType.USER_PROFILE_TRAVELERS' },
});

export const useTravelers = () => useQuery(travelersQuery);
