import { useMutationState, useQuery } from '@tanstack/react-query';
import { travelersQuery } from '@/booking/data/travelers';
import type { SavedTravelers } from '@/booking/model/savedTravelers';
import { acceptReply } from '@/core/backend/ApiResponse';
import { Router } from '@/core/backend/Router';
import {
	type TravelerChange,
	withoutTravelerChange,
	withTravelerChange,
} from '../../model/travelers/travelerChange';
import { useIsChanging, useListChange } from '../useListChange';

const { queryKey } = travelersQuery;

/** Rejects a reply without a list: seeing an empty list, users would add their travellers again. */
function knownTravelers({ travelers }: SavedTravelers) {
	if (!travelers) throw new Error('The reply holds no travelers');
	return travelers;
}

/** The saved travellers. They aren't refetched while changes are being sent. */
export function useSavedTravelers() {
	const isChanging = useIsChanging(queryKey);
	return useQuery({ ...travelersQuery, enabled: !isChanging, select: knownTravelers });
}

/** Emptied fields are sent as empty texts: the backend keeps what it doesn't receive. */
function send({ type, ...change }: TravelerChange) {
	switch (type) {
		case 'add':
			return Router.requestJSON('USER_PROFILE_TRAVELERS_ADD', change);
		case 'edit':
			return Router.requestJSON('USER_PROFILE_TRAVELERS_EDIT', change);
		case 'delete':
			return Router.requestJSON('USER_PROFILE_TRAVELERS_DELETE', change);
	}
}

type Way = 'edit' | 'delete';

/** Adds, changes and deletes travellers. Rejects with the backend's reason if it refuses. */
export const useMutateTraveler = (way: Way) =>
	useListChange<SavedTravelers, TravelerChange>({
		queryKey,
		mutationKey: [...queryKey, way],
		send: async (change) => acceptReply(await send(change)),
		apply: withTravelerChange,
		undo: withoutTravelerChange,
	});

/** Hashes of the travellers that are being deleted. A refetched list may still contain them. */
export function usePendingDeleteHashes(): string[] {
	return useMutationState<string>({
		filters: { mutationKey: [...queryKey, 'delete'], status: 'pending' },
		select: ({ state }) => String(Object(state.variables).hash),
	});
}
