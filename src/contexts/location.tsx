import { createContext, type PropsWithChildren, use, useState, useSyncExternalStore } from 'react';
import { LocationObserver } from '@/core/location/LocationObserver';
import type { LocationValue } from '@/core/location/LocationValue';

const LocationContext = createContext<LocationValue | undefined>(undefined);

/** The nearest airport, or nothing until it is known. */
export const useLocationContext = () => use(LocationContext);

/**
 * Gives the nearest airport to all screens. A better fix of the same airport redraws nothing,
 * unless it is the first that says where the user is.
 */
export function LocationProvider({ children }: PropsWithChildren) {
	const latest = useSyncExternalStore(LocationObserver.subscribe, LocationObserver.getCurrentValue);
	const [held, setHeld] = useState(latest);
	if (latest && saysMore(latest, held)) setHeld(latest);
	return <LocationContext value={held}>{children}</LocationContext>;
}

const saysMore = ({ airport }: LocationValue, held?: LocationValue) =>
	airport.src !== held?.airport.src ||
	(airport.latitude !== undefined && held.airport.latitude === undefined);
