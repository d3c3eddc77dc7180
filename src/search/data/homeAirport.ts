import { useQuery } from '@tanstack/react-query';
import { acceptReply } from '@/core/backend/ApiResponse';
import { Router } from '@/core/backend/Router';
import { requestFlightHints } from '@/core/places/placeHints';
import { User } from '@/core/user/User';

/** The backend chooses its flight deals by the home airport. `airport` is its code. */
export async function saveHomeAirport(airport?: string): Promise<void> {
	const reply = await Router.requestJSON('USER_UPDATE_PROFILE', { action: 'save', airport });
	acceptReply(reply, { mustConfirm: true });
}

/** The user's home airport as a place; undefined while loading, null when there is none. */
export function useHomeAirport() {
	const { data } = useQuery({
		queryKey: ['homeAirport', User.getPreferences()?.airport],
		queryFn: async () => (await User.getHomeAirport(requestFlightHints)) ?? null,
	});
	return data;
}
