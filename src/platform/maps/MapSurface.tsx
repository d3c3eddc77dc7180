import type { Map as LibreMap } from 'maplibre-gl';
import { useEffect, useImperativeHandle, useRef, useState } from 'react';
import { ActivityIndicator, StyleSheet, View } from 'react-native';
import type { MapSurfaceProps } from '../contracts/MapSurface';
import { loadScript } from '../network/loadScript';
import { whenReconnected } from '../network/whenReconnected';
import { longitudeSpan } from './longitudeSpan';
import { MapContext } from './MapContext';
import { UserPosition } from './UserPosition';

/** The map library is large, so it loads when the first map is shown. */
const loadLibrary = () => loadScript(() => import('./openMap'));

const quarter = 0.25;

/** Milliseconds without scrolling after which the page counts as still. */
const rest = 150;

/**
 * Opening a map takes long enough to disturb scrolling, and a still map may be far down the page.
 * So it opens once a quarter of it is visible and the page has stopped scrolling.
 */
function whenAtRest(element: Element | null, act: () => void) {
	if (!element) return undefined;
	let timer: ReturnType<typeof setTimeout> | undefined;
	const wait = () => {
		clearTimeout(timer);
		timer = setTimeout(() => {
			stop();
			act();
		}, rest);
	};
	const leave = () => {
		clearTimeout(timer);
		document.removeEventListener('scroll', wait, true);
	};
	const observer = new IntersectionObserver(
		([entry]) => {
			leave();
			if (!entry || entry.intersectionRatio < quarter) return;
			document.addEventListener('scroll', wait, true);
			wait();
		},
		{ threshold: quarter },
	);
	const stop = () => {
		leave();
		observer.disconnect();
	};
	observer.observe(element);
	return stop;
}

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
	const container = useRef<HTMLDivElement>(null);
	const [map, setMap] = useState<LibreMap | null>(null);
	// Only used to open the map. Later changes of the region are ignored, those of the colours are
	// applied.
	const [first] = useState({ region: initialRegion, scheme: colorScheme });

	useEffect(() => {
		let opened: LibreMap | undefined;
		let isClosed = false;
		let stopWaiting: (() => void) | undefined;
		const open = () => {
			loadLibrary().then(
				({ openMap }) => {
					if (isClosed || !container.current) return;
					opened = openMap({ container: container.current, ...first, isInteractive }, setMap);
				},
				() => {
					if (!isClosed) stopWaiting = whenReconnected(open);
				},
			);
		};
		if (isInteractive) open();
		else stopWaiting = whenAtRest(container.current, open);
		return () => {
			isClosed = true;
			stopWaiting?.();
			setMap(null);
			opened?.remove();
		};
	}, [first, isInteractive]);

	useEffect(() => {
		if (!map) return;
		let isClosed = false;
		loadLibrary().then(({ paintMap }) => {
			if (!isClosed) paintMap(map, colorScheme);
		});
		return () => {
			isClosed = true;
		};
	}, [map, colorScheme]);

	useMapEvents(map, { onReady, onPress, onRegionChangeComplete });
	useMapHandle(ref, map);

	return (
		<View style={[styles.frame, { backgroundColor: loadingBackground }, style]} testID={testID}>
			<div
				ref={container}
				style={{
					position: 'absolute',
					inset: 0,
					// With "hidden", the map would scroll to a marker that gets the focus.
					overflow: 'clip',
					pointerEvents: isInteractive ? 'auto' : 'none',
				}}
			/>
			{!map && <ActivityIndicator aria-hidden color="#666666" />}
			<MapContext value={map}>
				{showsUserPosition && <UserPosition />}
				{children}
			</MapContext>
		</View>
	);
}

const styles = StyleSheet.create({ frame: { overflow: 'hidden', justifyContent: 'center' } });

type MapEvents = Pick<MapSurfaceProps, 'onReady' | 'onPress' | 'onRegionChangeComplete'>;

function useMapEvents(map: LibreMap | null, events: MapEvents) {
	const latest = useRef(events);
	useEffect(() => {
		latest.current = events;
	});
	useEffect(() => {
		if (!map) return;
		let isClosed = false;
		map.on('click', () => latest.current.onPress?.({ isOnMarker: false }));
		// A single step of the mouse wheel moves the map without an `originalEvent`.
		let isByWheel = false;
		map.on('movestart', () => {
			isByWheel = map.scrollZoom.isActive();
		});
		map.on('moveend', async ({ originalEvent }) => {
			const isGesture = originalEvent !== undefined || isByWheel;
			const { regionOf } = await loadLibrary();
			// The move was interrupted by another one.
			if (isClosed || map.isMoving()) return;
			latest.current.onRegionChangeComplete?.(regionOf(map), isGesture);
		});
		latest.current.onReady?.();
		return () => {
			isClosed = true;
		};
	}, [map]);
}

function useMapHandle(ref: MapSurfaceProps['ref'], map: LibreMap | null) {
	useImperativeHandle(ref, () => {
		const ready = () => {
			if (!map) throw new Error('The map is still loading.');
			return map;
		};
		return {
			async animateToRegion(region) {
				const { boundsOf } = await loadLibrary();
				map?.fitBounds(boundsOf(region), { duration: 500 });
			},
			animateToCenter({ latitude, longitude }) {
				map?.easeTo({ center: [longitude, latitude], duration: 500 });
			},
			fitToCoordinates(coordinates, padding) {
				const [west, east] = longitudeSpan(coordinates.map(({ longitude }) => longitude));
				const latitudes = coordinates.map(({ latitude }) => latitude);
				map?.fitBounds(
					[
						[west, Math.min(...latitudes)],
						[east, Math.max(...latitudes)],
					],
					{ padding: { ...padding }, duration: 0, maxZoom: 12 },
				);
			},
			async getBoundaries() {
				const bounds = ready().getBounds();
				return {
					northEast: { latitude: bounds.getNorth(), longitude: bounds.getEast() },
					southWest: { latitude: bounds.getSouth(), longitude: bounds.getWest() },
				};
			},
			async pointForCoordinate({ latitude, longitude }) {
				const opened = ready();
				// The map repeats the world: use the copy that is nearest to the centre, as markers do.
				const rounds = Math.round((opened.getCenter().lng - longitude) / 360);
				const { x, y } = opened.project([longitude + 360 * rounds, latitude]);
				return { x, y };
			},
		};
	}, [map]);
}
