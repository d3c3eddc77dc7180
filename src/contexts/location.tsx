import { createContext, type PropsWithChildren, use, useState, useSyncExternalStore } from 'react';
import { LocationObserver } from '@/core/location/LocationObserver';
import type { LocationValue } from '@/core/location/LocationValue';

const LocationContext = createContext<LocationValue | undefined>(undefined);

/** The nearest airport; undefined until it is known. */
export const useLocationContext = () => use(LocationContext);

/**
 * Provides the nearest airport to all screens. A better position for the same airport causes no
 * render, unless it is the first position.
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
