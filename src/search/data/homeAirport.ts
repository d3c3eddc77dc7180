import { useQuery } from '@tanstack/react-query';
import { acceptReply } from '@/core/backend/ApiResponse';
import { Router } from '@/core/backend/Router';
import { requestFlightHints } from '@/core/places/placeHints';
import { watchSession } from '@/core/storage/LocalDataStorage';
import { User } from '@/core/user/User';

/** The home tab shows flight deals from the home airport. `airport` is its code. */
export async function saveHomeAirport(airport?: string): Promise<void> {
	const isSameSession = watchSession();
	const reply = await Router.requestJSON('USER_UPDATE_PROFILE', { action: 'save', airport });
	acceptReply(reply, { mustConfirm: true });
	if (airport && isSameSession()) User.keepHomeAirport(airport);
}

/** The user's home airport as a place; undefined while loading, null when there is none. */
export function useHomeAirport() {
	const { data } = useQuery({
		queryKey: ['homeAirport', User.getPreferences()?.airport],
		queryFn: async () => (await User.getHomeAirport(requestFlightHints)) ?? null,
	});
	return data;
}
