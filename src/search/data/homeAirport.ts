import { useQuery } from '@tanstack/react-query';
import { Router } from '@/core/backend/Router';
import { requestFlightHints } from '@/core/places/placeHints';
import { User } from '@/core/user/User';

/** The deals that the backend offers leave from there. `airport` is its code. */
export async function saveHomeAirport(airport?: string): Promise<void> {
	const { success, message } = await Router.requestJSON('USER_UPDATE_PROFILE', {
		action: 'save',
		airport,
	});
	if (!success) throw new Error(message);
}

/** The user's home airport as a place; none until it is known, nor when it can't be found. */
export function useHomeAirport() {
	const { data } = useQuery({
		queryKey: ['homeAirport', User.getPreferences()?.airport],
		queryFn: async () => (await User.getHomeAirport(requestFlightHints)) ?? null,
	});
	return data;
}
