/*
 * Runs the native map surface with a fake map view and checks the props it passes, the regions it
 * reports and the area it fits. The tests call the fake's event props by hand, as the map would.
 */
import { act, createRef, type Ref } from 'react';
import { Platform } from 'react-native';
import MapView from 'react-native-maps';
import { create } from 'react-test-renderer';
import type { MapRegion, MapSurfaceHandle } from '../contracts/MapSurface';
import { MapSurface } from './MapSurface';

/**
 * Jest moves `jest.mock` above this line and lets its factory use outer variables only if their
 * names start with `mock`. This one is read later, when the fake renders.
 */
const mockFit = jest.fn();
jest.mock('react-native-maps', () => {
	const { useImperativeHandle } = jest.requireActual<typeof import('react')>('react');
	const FakeMap = ({ ref }: { ref: Ref<unknown> }) => {
		useImperativeHandle(ref, () => ({ animateToRegion() {}, fitToCoordinates: mockFit }));
		return null;
	};
	return { __esModule: true, default: FakeMap };
});

test('a map that can be moved leaves out what keeps it light on Android', async () => {
	const surface = await act(() =>
		create(<MapSurface colorScheme="dark" loadingBackground="black" />),
	);
	// `false` would fail here too, as it should: the prop has to stay unset.
	expect(surface.root.findByType(MapView).props.liteMode).toBeUndefined();
});

test('a move reports its area, also across the date line, and if it was a gesture', async () => {
	// The fake clock also drives `performance.now`, by which the surface recognises the app's own
	// moves on iOS.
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
	// The surface adds 360 to the negative width, so each report below has a width of 1.
	const region: MapRegion = { latitude: 0, longitude: 180, latitudeDelta: 1, longitudeDelta: -359 };
	// Apple's maps never report a gesture.
	const move = (isGesture: boolean) =>
		surface.root
			.findByType(MapView)
			.props.onRegionChangeComplete(region, { isGesture: isGesture && Platform.OS !== 'ios' });

	const { onMapReady, onLayout } = surface.root.findByType(MapView).props;
	// Each of these marks a move by the app, so the report right after it isn't a gesture. The
	// 2000 ms that follow exceed the surface's limit of 1000, so no mark reaches into the next
	// round, and on iOS the final move counts as a gesture.
	for (const begin of [onMapReady, onLayout, () => map.current?.animateToRegion(region)]) {
		begin();
		move(false);
		jest.advanceTimersByTime(2000);
	}
	move(true);
	expect(seen).toEqual([
		[1, false],
		[1, false],
		[1, false],
		[1, true],
	]);
});

test('a single place is shown with its surroundings', async () => {
	const map = createRef<MapSurfaceHandle>();
	await act(() => create(<MapSurface colorScheme="dark" loadingBackground="black" ref={map} />));
	const place = { latitude: 50, longitude: 10 };
	map.current?.fitToCoordinates([place], { top: 0, right: 0, bottom: 0, left: 0 });
	// The corners lie 0.03 degrees to either side of the place, so they are 0.06 apart.
	const [southWest, northEast] = mockFit.mock.lastCall?.[0] ?? [];
	expect(northEast.longitude - southWest.longitude).toBeGreaterThan(0.05);
	expect((northEast.latitude + southWest.latitude) / 2).toBeCloseTo(50);
});
