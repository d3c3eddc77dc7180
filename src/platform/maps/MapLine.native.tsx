/*
 * Draws a line between two places with the native map, which bends it along the globe.
 */
import { Polyline } from 'react-native-maps';
import type { MapLineProps } from '../contracts/MapSurface';

export const MapLine = ({ from, to, color, width, dashes }: MapLineProps) => (
	<Polyline
		coordinates={[from, to]}
		geodesic
		lineDashPattern={dashes && [...dashes]}
		strokeColor={color}
		strokeWidth={width}
	/>
);
