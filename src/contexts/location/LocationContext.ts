/*
 * Creates the context for the nearest airport, undefined where no provider is above the reader.
 */
import { createContext } from 'react';
import type { LocationValue } from '@/core/location/LocationValue';

export const LocationContext = createContext<LocationValue | undefined>(undefined);
