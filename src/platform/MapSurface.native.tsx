/*
 * Draws the native map with its extra controls turned off and joins it to the `MapSurfaceProps`
 * contract. Commands come in through the handle on `ref`: moves are dropped quietly while there is
 * no map view, whereas questions about the map are refused.
 */
import { useImperativeHandle, useRef } from 'react';
import { StyleSheet } from 'react-native';
import MapView from 'react-native-maps';
import type { MapRegion, MapSurfaceProps } from './contracts/MapSurface';

/**
 * A press on a marker may also arrive as a press on the map; `action` is then 'marker-press',
 * which becomes `isOnMarker: true`.
 */
type PressEvent = { readonly nativeEvent: { readonly action?: string } };

export function MapSurface({
	ref,
	initialRegion,
	colorScheme,
	loadingBackground,
	style,
	testID,
	isInteractive = true,
	showsUserPosition = true,
	onReady,
	onPress,
	onRegionChangeComplete,
	children,
}: MapSurfaceProps) {
	const view = useRef<MapView>(null);
	useImperativeHandle(ref, () => {
		// Called inside async methods, so its error reaches the caller as a rejected promise and
		// not as an exception at the call.
		const opened = () => {
			if (!view.current) throw new Error('The map is still loading.');
			return view.current;
		};
		return {
			animateToRegion: (region) => view.current?.animateToRegion(region),
			animateToCenter: (center) => view.current?.animateCamera({ center }),
			fitToCoordinates: (coordinates, edgePadding) =>
				view.current?.fitToCoordinates([...coordinates], { edgePadding, animated: false }),
			getBoundaries: async () => opened().getMapBoundaries(),
			pointForCoordinate: async (coordinate) => opened().pointForCoordinate(coordinate),
		};
	});

	return (
		<MapView
			ref={view}
			style={[StyleSheet.flatten(style), !isInteractive && styles.still]}
			testID={testID}
			initialRegion={initialRegion}
			userInterfaceStyle={colorScheme}
			loadingEnabled
			loadingIndicatorColor="#666666"
			loadingBackgroundColor={loadingBackground}
			showsUserLocation={showsUserPosition}
			scrollEnabled={isInteractive}
			zoomEnabled={isInteractive}
			moveOnMarkerPress={false}
			pitchEnabled={false}
			rotateEnabled={false}
			showsIndoors={false}
			showsIndoorLevelPicker={false}
			showsMyLocationButton={false}
			showsScale={false}
			showsTraffic={false}
			toolbarEnabled={false}
			onMapReady={onReady}
			onPress={({ nativeEvent }: PressEvent) =>
				onPress?.({ isOnMarker: nativeEvent.action === 'marker-press' })
			}
			onRegionChangeComplete={(region: MapRegion, { isGesture }: { isGesture?: boolean }) =>
				onRegionChangeComplete?.(region, isGesture)
			}
		>
			{children}
		</MapView>
	);
}

/**
 * Touches pass by a still map, so it takes no presses either, besides not scrolling or zooming.
 */
const styles = StyleSheet.create({ still: { pointerEvents: 'none' } });
