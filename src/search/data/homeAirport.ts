import { useQuery } from '@tanstack/react-query';
import { acceptReply } from '@/core/backend/ApiResponse';
import { Router } from '@/core/backend/Router';
import { requestFlightHints } from '@/core/places/placeHints';
import { User } from '@/core/user/User';

/** The deals that the backend offers leave from there. `airport` is its code. */
export async function saveHomeAirport(airport?: string): Promise<void> {
	const reply = await Router.requestJSON('USER_UPDATE_PROFILE', { action: 'save', airport });
	acceptReply(reply, { mustConfirm: true });
}

/** The user's home airport as a place; none until it is known, nor when it can't be found. */
export function useHomeAirport() {
	const { data } = useQuery({
		queryKey: ['homeAirport', User.getPreferences()?.airport],
		queryFn: async () => (await User.getHomeAirport(requestFlightHints)) ?? null,
	});
	return data;
}
