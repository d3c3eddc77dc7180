import { useQuery } from '@tanstack/react-query';
import { requestFlightHints } from '@/core/places/placeHints';
import { User } from '@/core/user/User';

/** The user's home airport as a place; none until it is known, nor when it can't be found. */
export function useHomeAirport() {
	const { data } = useQuery({
		queryKey: ['homeAirport', User.getPreferences()?.airport],
		queryFn: async () => (await User.getHomeAirport(requestFlightHints)) ?? null,
		// Mostly the device knows it.
		networkMode: 'always',
	});
	return data;
}
