/*
 * Marks the user's position on the web map, as set on the simulated device. Both settings are
 * watched, so the dot moves, appears and disappears as they change.
 */
import { useSyncExternalStore } from 'react';
import { StyleSheet, View } from 'react-native';
import { simulatedDevice } from '../browser/simulatedDevice';
import { MapMarker } from './MapMarker';

const useSetting = <Name extends 'position' | 'locationPermission'>(name: Name) =>
	useSyncExternalStore(
		(listener) => simulatedDevice.watch(name, listener),
		() => simulatedDevice.get(name),
	);

/** A blue dot at the user's position, if the app may use the location. */
export function UserPosition() {
	const position = useSetting('position');
	// Both settings are read before the early return, since hooks must run in the same order on
	// each render.
	if (useSetting('locationPermission') !== 'granted') return null;
	return (
		<MapMarker coordinate={position} accessibilityLabel="Your position">
			<View style={styles.dot} />
		</MapMarker>
	);
}

const styles = StyleSheet.create({
	dot: {
		width: 16,
		height: 16,
		borderWidth: 3,
		borderRadius: 8,
		borderColor: 'white',
		backgroundColor: '#2b7de9',
		boxShadow: '0 0 6px rgba(0, 0, 0, 0.35)',
	},
});
