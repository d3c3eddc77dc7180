import type { Map as LibreMap } from 'maplibre-gl';
import { createContext } from 'react';

/** The map of the markers and lines inside it; null while it loads. */
export const MapContext = createContext<LibreMap | null>(null);
