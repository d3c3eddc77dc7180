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
	/** Doesn't change the zoom. */
	animateToCenter(center: MapCoordinate): void;
	/** Moves at once, without animation. */
	fitToCoordinates(coordinates: readonly MapCoordinate[], padding: MapPadding): void;
	getBoundaries(): Promise<{
		readonly northEast: MapCoordinate;
		readonly southWest: MapCoordinate;
	}>;
	/** In points from the map's top left corner. Rejects while the map is loading. */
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
	/** False for a still map that passes taps to the elements around it. Default true. */
	readonly isInteractive?: boolean;
	/** Default true. Requires the location permission. */
	readonly showsUserPosition?: boolean;
	readonly onReady?: () => void;
	/** Some systems also report taps on markers here. */
	readonly onPress?: (press: { readonly isOnMarker: boolean }) => void;
	/** Called when a move has ended. `isGesture` is true if the user made it. */
	readonly onRegionChangeComplete?: (region: MapRegion, isGesture: boolean) => void;
	/** Takes `MapMarker`s and `MapLine`s. */
	readonly children?: ReactNode;
};

export type MapMarkerProps = {
	readonly coordinate: MapCoordinate;
	/** The point of the content that is placed on the coordinate. Default "center". */
	readonly anchor?: 'center' | 'bottom';
	readonly zIndex?: number;
	readonly testID?: string;
	readonly accessibilityLabel?: string;
	readonly onPress?: () => void;
	/**
	 * Has to change whenever the content looks different: phones show an image of it and then take a
	 * new one.
	 */
	readonly look?: string;
	readonly children: ReactNode;
};

/** A line along the shortest route on the globe, which is curved on a flat map. */
export type MapLineProps = {
	readonly from: MapCoordinate;
	readonly to: MapCoordinate;
	readonly color: string;
	/** In points. */
	readonly width: number;
	/** In points: a dash and the gap after it. Solid if absent. */
	readonly dashes?: readonly [stroke: number, gap: number];
};
