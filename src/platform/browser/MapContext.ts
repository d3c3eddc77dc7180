import type { Map as LibreMap } from 'maplibre-gl';
import { createContext } from 'react';

/** The map that a marker stands on; none while it loads. */
export const MapContext = createContext<LibreMap | null>(null);
