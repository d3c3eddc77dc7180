import { queryOptions, useQuery } from '@tanstack/react-query';
import { Router } from '@/core/backend/Router';
import { reportError } from '@/core/errors';
import { readSavedTravelers, type SavedTravelers } from '../model/savedTravelers';

/** The account's saved travellers, and the frequent-flyer programmes that travellers can be in. */
export const travelersQuery = queryOptions({
	queryKey: ['travelers'],
	async queryFn(): Promise<SavedTravelers> {
		try {
			return readSavedTravelers(await Router.requestJSON('USER_PROFILE_TRAVELERS'));
		} catch (error) {
			reportError('RequestType.USER_PROFILE_TRAVELERS', error);
			throw error;
		}
	},
	// Without a connection it fails at once, and is asked for again by itself when there is one.
	networkMode: 'always',
	refetchOnReconnect: true,
	retry: false,
});

export const useTravelers = () => useQuery(travelersQuery);
