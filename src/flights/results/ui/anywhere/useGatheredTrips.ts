import { useState } from 'react';
import type { Destination } from '../../model/anywhere/Destination';
import { gatherTrips } from '../../model/anywhere/gatherTrips';

const none: readonly Destination[] = [];

/** Everything that one search has found so far, wherever the map was moved. */
export function useGatheredTrips(searchKey: string, found: readonly Destination[] = none) {
	const [gathered, setGathered] = useState({ searchKey, found: none, trips: none });
	const isSameSearch = gathered.searchKey === searchKey;
	if (!isSameSearch || (found.length > 0 && found !== gathered.found)) {
		const trips = gatherTrips(isSameSearch ? gathered.trips : none, found);
		setGathered({ searchKey, found, trips });
	}
	return gathered.trips;
}
