/*
 * Taps pins on a map whose native parts are replaced by plain elements, and checks which card is
 * shown. Time is faked, so the delay before the first markers and the wait after each tap pass at
 * once.
 */
import { act, fireEvent, render, screen } from '@testing-library/react';
import { Text } from 'react-native';
import { initialWindowMetrics, SafeAreaProvider } from 'react-native-safe-area-context';
import { LiveParam } from '@/navigation/LiveParam';
import type { MapMarkerProps, MapSurfaceProps } from '@/platform/contracts/MapSurface';
import { MapMarker } from '@/platform/maps/MapMarker';
import type { MapObject } from '../../model/objectMap';
import { HotelMap } from './HotelMap';

// A module factory runs before the imports above are usable, so it fetches React itself. The
// surface reports being ready once, after mounting, and draws just its children.
jest.mock('@/platform/maps/MapSurface', () => {
	const { useEffect } = jest.requireActual<typeof import('react')>('react');
	return {
		MapSurface({ onReady, children }: MapSurfaceProps) {
			useEffect(() => {
				onReady?.();
			}, []);
			return children;
		},
	};
});
// A button turns the pin's `onPress` into a click; coordinates are ignored.
jest.mock('@/platform/maps/MapMarker', () => {
	const { createElement } = jest.requireActual<typeof import('react')>('react');
	return {
		MapMarker: ({ onPress: onClick, children }: MapMarkerProps) =>
			createElement('button', { onClick }, children),
	};
});

/**
 * A selected object is drawn a second time on top of the others, so its name can occur twice; the
 * first match is tapped.
 */
const tap = (name: string) =>
	act(async () => {
		fireEvent.click(screen.getAllByText(name)[0] ?? document);
		await jest.advanceTimersByTimeAsync(1000);
	});

test('a tap on a pin shows the card of its object, and a second tap hides it', async () => {
	jest.useFakeTimers();
	const inn = { location: { lat: 1, lng: 0 } };
	const villa = { location: { lat: 2, lng: 0 } };
	// Objects are told apart by identity, as the map itself does.
	const nameOf = (object: MapObject) => (object === inn ? 'Inn' : 'Villa');
	const onMapItemPress = jest.fn();
	const params = {
		objects: [inn, villa],
		mapItemToPin: new LiveParam((object: MapObject, onPress: () => void) => (
			<MapMarker coordinate={{ latitude: 0, longitude: 0 }} key={nameOf(object)} onPress={onPress}>
				{nameOf(object)}
			</MapMarker>
		)),
		mapInfoComponent: new LiveParam((object: MapObject) => <Text>About {nameOf(object)}</Text>),
		onMapItemPress: new LiveParam(onMapItemPress),
	};
	render(
		<SafeAreaProvider initialMetrics={initialWindowMetrics}>
			<HotelMap route={{ key: 'map', name: 'Map', params }} />
		</SafeAreaProvider>,
	);
	// Passes the head start, before which no pins exist.
	await act(() => jest.advanceTimersByTimeAsync(100));

	await tap('Inn');
	screen.getByText('About Inn');
	// The index is 1 although the inn comes first, because the pins are drawn in reverse order:
	// villa, inn.
	expect(onMapItemPress).toHaveBeenCalledWith(inn, 1);
	await tap('Villa');
	screen.getByText('About Villa');
	await tap('Villa');
	expect(screen.queryByText(/About/)).toBeNull();
});
