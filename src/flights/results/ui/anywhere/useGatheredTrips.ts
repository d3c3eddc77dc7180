import { useState } from 'react';
import { type Destination, latestByCity } from '../../model/anywhere/Destination';

const none: readonly Destination[] = [];

/** Everything that one search has found so far, wherever the map was moved. */
export function useGatheredTrips(searchKey: string, found: readonly Destination[] = none) {
	const [gathered, setGathered] = useState({ searchKey, found: none, trips: none });
	const isSameSearch = gathered.searchKey === searchKey;
	if (!isSameSearch || (found.length > 0 && found !== gathered.found)) {
		const before = isSameSearch ? gathered.trips : none;
		setGathered({ searchKey, found, trips: latestByCity([...before, ...found]) });
	}
	return gathered.trips;
}
