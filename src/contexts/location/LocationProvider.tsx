import { type PropsWithChildren, useState, useSyncExternalStore } from 'react';
import { LocationObserver } from '@/core/location/LocationObserver';
import { LocationContext } from './LocationContext';

/** Gives the nearest airport to all screens. A better fix of the same airport redraws nothing. */
export function LocationProvider({ children }: PropsWithChildren) {
	const latest = useSyncExternalStore(LocationObserver.subscribe, LocationObserver.getCurrentValue);
	const [held, setHeld] = useState(latest);
	if (latest && latest.airport.src !== held?.airport.src) setHeld(latest);
	return <LocationContext value={held}>{children}</LocationContext>;
}
