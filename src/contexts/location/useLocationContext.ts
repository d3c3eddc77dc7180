import { createContext, use } from 'react';
import type { LocationValue } from '@/core/location/LocationValue';

export const LocationContext = createContext<LocationValue | undefined>(undefined);

/** The nearest airport, or nothing until it is known. */
export const useLocationContext = () => use(LocationContext);
