/*
 * Defines the cached request for saved travellers and a hook that offers only those passing
 * `hasName`. The cache holds the unfiltered result, because the filter is applied as `select`.
 */
import { queryOptions, useQuery } from '@tanstack/react-query';
import { acceptReply } from '@/core/backend/ApiResponse';
import { Router } from '@/core/backend/Router';
import { hasName, readSavedTravelers, type SavedTravelers } from '../model/savedTravelers';

/** The account's saved travellers and the available frequent-flyer programmes. */
export const travelersQuery = queryOptions({
	queryKey: ['travelers'],
	async queryFn({ client, queryKey }): Promise<SavedTravelers> {
		const reply = await Router.requestJSON<{ travelers: unknown }>('USER_PROFILE_TRAVELERS');
		// A reply with `travelers` is read without this check.
		if (!reply.travelers) acceptReply(reply);
		const latest = readSavedTravelers(reply);
		const known = client.getQueryData<SavedTravelers>(queryKey);
		// If a reply lacks the programmes, those from the cached result are kept.
		return { ...latest, ff_map: latest.ff_map ?? known?.ff_map };
	},
	meta: { reportAs: 'RequestType.USER_PROFILE_TRAVELERS' },
});

const namedTravelers = ({ travelers }: SavedTravelers) => travelers?.filter(hasName);

/** The saved travellers that a checkout can offer. */
export const useTravelers = () => useQuery({ ...travelersQuery, select: namedTravelers });
