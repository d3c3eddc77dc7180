/*
 * Renders the map over a mocked `MapView` and calls the props that the mock was given, as the
 * system would. This checks what the surface passes down and what it reports, without a native
 * map.
 */
import { act, createRef } from 'react';
import { Platform } from 'react-native';
import MapView from 'react-native-maps';
import { create } from 'react-test-renderer';
import type { MapRegion, MapSurfaceHandle } from './contracts/MapSurface';
import { MapSurface } from './MapSurface';

// The mock draws nothing, but stays in the tree, where `findByType` finds it with its props.
jest.mock('react-native-maps', () => ({ __esModule: true, default: () => null }));

test('a map that can be moved leaves out what keeps it light on Android', async () => {
	const surface = await act(() =>
		create(<MapSurface colorScheme="dark" loadingBackground="black" />),
	);
	expect(surface.root.findByType(MapView).props.liteMode).toBeUndefined();
});

test('a move reports its area, also across the date line, and if it was a gesture', async () => {
	jest.useFakeTimers();
	const seen: [width: number, isGesture: boolean][] = [];
	const map = createRef<MapSurfaceHandle>();
	const surface = await act(() =>
		create(
			<MapSurface
				colorScheme="light"
				loadingBackground="white"
				onRegionChangeComplete={({ longitudeDelta }, isGesture) =>
					seen.push([longitudeDelta, isGesture])
				}
				ref={map}
			/>,
		),
	);
	// An area from 179.5 to -179.5 gives -359 when west is taken from east; its real width is -359
	// + 360 = 1.
	const region: MapRegion = { latitude: 0, longitude: 180, latitudeDelta: 1, longitudeDelta: -359 };
	// Apple's maps never report a gesture.
	const move = (isGesture: boolean) =>
		surface.root
			.findByType(MapView)
			.props.onRegionChangeComplete(region, { isGesture: isGesture && Platform.OS !== 'ios' });

	map.current?.animateToRegion(region);
	move(false);
	// Puts two seconds between the move that `animateToRegion` asked for and the next, which has
	// to count as a gesture even where the event denies it.
	jest.advanceTimersByTime(2000);
	move(true);
	expect(seen).toEqual([
		[1, false],
		[1, true],
	]);
});
