import type { ReactNode, Ref } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import type { ColorScheme } from './Screen';

export type MapCoordinate = { readonly latitude: number; readonly longitude: number };

/** The deltas are the full height and width of the area, in degrees. */
export type MapRegion = MapCoordinate & {
	readonly latitudeDelta: number;
	readonly longitudeDelta: number;
};

type MapPadding = {
	readonly top: number;
	readonly right: number;
	readonly bottom: number;
	readonly left: number;
};

export type MapSurfaceHandle = {
	animateToRegion(region: MapRegion): void;
	/** Keeps the zoom. */
	animateToCenter(center: MapCoordinate): void;
	/** At once, without animation. */
	fitToCoordinates(coordinates: readonly MapCoordinate[], padding: MapPadding): void;
	getBoundaries(): Promise<{
		readonly northEast: MapCoordinate;
		readonly southWest: MapCoordinate;
	}>;
	/** In points from the map's top left corner; fails where the map can't tell. */
	pointForCoordinate(
		coordinate: MapCoordinate,
	): Promise<{ readonly x: number; readonly y: number }>;
};

export type MapSurfaceProps = {
	readonly ref?: Ref<MapSurfaceHandle>;
	readonly initialRegion?: MapRegion;
	readonly colorScheme: ColorScheme;
	/** Shown behind the spinner while the map loads. */
	readonly loadingBackground: string;
	readonly style?: StyleProp<ViewStyle>;
	readonly testID?: string;
	/** False for a still picture whose taps go to what lies around it. Default true. */
	readonly isInteractive?: boolean;
	/** Default true; only where the person has allowed it. */
	readonly showsUserPosition?: boolean;
	readonly onReady?: () => void;
	/** Some systems report the tap on a marker here as well. */
	readonly onPress?: (press: { readonly isOnMarker: boolean }) => void;
	/** A move has come to rest; `isGesture` if a finger made it. */
	readonly onRegionChangeComplete?: (region: MapRegion, isGesture: boolean) => void;
	/** `MapMarker`s and `MapLine`s. */
	readonly children?: ReactNode;
};

export type MapMarkerProps = {
	readonly coordinate: MapCoordinate;
	/** Which point of the content lies on the coordinate. Default "center". */
	readonly anchor?: 'center' | 'bottom';
	readonly zIndex?: number;
	readonly testID?: string;
	readonly accessibilityLabel?: string;
	readonly onPress?: () => void;
	/** Names how the content looks now: phones keep a picture of it, and take a new one when this changes. */
	readonly look?: string;
	readonly children: ReactNode;
};

/** The shortest way between two places, which is bent on a flat map. */
export type MapLineProps = {
	readonly from: MapCoordinate;
	readonly to: MapCoordinate;
	readonly color: string;
	/** In points. */
	readonly width: number;
	/** In points: a stroke and the gap after it. Unless given, the line is solid. */
	readonly dashes?: readonly [stroke: number, gap: number];
};
