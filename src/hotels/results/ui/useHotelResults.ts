import { useEffect, useState } from 'react';
import { useIsOnline } from '@/contexts/useIsOnline';
import { HotelResults } from '../data/HotelResults';
import type { HotelSearchParams } from '../model/HotelSearch';

/** The results of the route's search, for as long as the screen is open. */
export function useHotelResults(route: HotelSearchParams | undefined): HotelResults {
	const [results] = useState(() => new HotelResults(route));

	useEffect(() => {
		results.open();
		return () => results.close();
	}, [results]);

	useEffect(() => results.follow(route), [route, results]);

	// What failed for want of a connection needs no tap once there is one.
	const isOnline = useIsOnline();
	useEffect(() => {
		if (isOnline && results.state.error) results.load();
	}, [isOnline, results]);

	return results;
}
