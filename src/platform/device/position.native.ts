/*
 * Gets one position from expo-location within the caller's time limit. The system's request races
 * a timer, and either failure becomes a PositionError whose code tells which it was.
 */
import * as Location from 'expo-location';
import { Platform } from 'react-native';
import { PositionError, type PositionSource } from '../contracts/Position';

/**
 * These match the codes of the browser's geolocation errors, which the browser's module passes on
 * as they are.
 */
const unavailable = 2;
const timedOut = 3;

export const position: PositionSource = {
	async getCurrent({ timeout, enableHighAccuracy, distanceFilter }) {
		let timer: ReturnType<typeof setTimeout> | undefined;
		const tooLate = new Promise<never>((_, reject) => {
			timer = setTimeout(
				() => reject(new PositionError(timedOut, 'Location request timed out.')),
				timeout,
			);
		});
		const fix = Location.getCurrentPositionAsync({
			accuracy: enableHighAccuracy ? Location.Accuracy.Highest : Location.Accuracy.Balanced,
			distanceInterval: distanceFilter,
			// With Android's dialog for switching the location on, the request would never end. The app
			// checks again when the user returns to it.
			mayShowUserSettingsDialog: false,
		}).catch((error) => {
			throw new PositionError(unavailable, String(error));
		});
		try {
			// Running out of time doesn't cancel the system's request. Its later result or error
			// is ignored.
			const { coords } = await Promise.race([fix, tooLate]);
			return {
				latitude: coords.latitude,
				longitude: coords.longitude,
				accuracy: coords.accuracy ?? 0,
			};
		} finally {
			// Without this the timer would run on after a result or an error.
			clearTimeout(timer);
		}
	},
	async isHighAccuracyMode() {
		if (Platform.OS === 'ios') return true;
		const { gpsAvailable, networkAvailable } = await Location.getProviderStatusAsync();
		// Needs both providers, and an unreported one counts as missing.
		return Boolean(gpsAvailable && networkAvailable);
	},
};
