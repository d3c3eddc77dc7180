import { useImperativeHandle, useRef } from 'react';
import { Platform, StyleSheet } from 'react-native';
import MapView from 'react-native-maps';
import type { MapRegion, MapSurfaceProps } from '../contracts/MapSurface';

/** Milliseconds after which a move started by the app has ended. */
const longestMove = 1000;

/** Degrees around each place that stay visible. A map of a single place would show one street. */
const surroundings = 0.03;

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
	// Apple's maps don't report who moved them: a move that the app didn't start counts as a gesture.
	const movedAt = useRef(-longestMove);
	const didMove = () => {
		movedAt.current = performance.now();
	};
	useImperativeHandle(ref, () => {
		const opened = () => {
			if (!view.current) throw new Error('The map is still loading.');
			return view.current;
		};
		const moved = () => {
			didMove();
			return view.current;
		};
		return {
			animateToRegion: (region) => moved()?.animateToRegion(region),
			animateToCenter: (center) => moved()?.animateCamera({ center }),
			fitToCoordinates: (coordinates, edgePadding) =>
				moved()?.fitToCoordinates(
					coordinates.flatMap(({ latitude, longitude }) =>
						[-surroundings, surroundings].map((distance) => ({
							latitude: latitude + distance,
							longitude: longitude + distance,
						})),
					),
					{ edgePadding, animated: false },
				),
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
			// Not `false`: Android ignores the colour scheme as soon as this is set.
			liteMode={isInteractive ? undefined : true}
			moveOnMarkerPress={false}
			pitchEnabled={false}
			rotateEnabled={false}
			showsIndoors={false}
			showsIndoorLevelPicker={false}
			showsMyLocationButton={false}
			showsScale={false}
			showsTraffic={false}
			toolbarEnabled={false}
			// A new size also changes the region.
			onLayout={didMove}
			onMapReady={() => {
				// Apple's maps move to `initialRegion` now.
				didMove();
				onReady?.();
			}}
			onPress={({ nativeEvent }: PressEvent) =>
				onPress?.({ isOnMarker: nativeEvent.action === 'marker-press' })
			}
			onRegionChangeComplete={(region: MapRegion, { isGesture = false }: { isGesture?: boolean }) =>
				onRegionChangeComplete?.(
					withWidth(region),
					Platform.OS === 'ios' ? performance.now() - movedAt.current > longestMove : isGesture,
				)
			}
		>
			{children}
		</MapView>
	);
}

/** Google's maps report a negative width for an area across the date line. */
const withWidth = (region: MapRegion): MapRegion =>
	region.longitudeDelta < 0 ? { ...region, longitudeDelta: region.longitudeDelta + 360 } : region;

const styles = StyleSheet.create({ still: { pointerEvents: 'none' } });
