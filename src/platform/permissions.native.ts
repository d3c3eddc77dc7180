/*
 * Turns the system's answers about location and tracking into one status. `check` only looks,
 * while `request` may show the system's question.
 */
import * as Location from 'expo-location';
import * as Tracking from 'expo-tracking-transparency';
import { Platform } from 'react-native';
import type { PermissionStatus, Permissions } from './contracts/Permissions';

type SystemAnswer = { readonly granted: boolean; readonly canAskAgain: boolean };

const toStatus = ({ granted, canAskAgain }: SystemAnswer): PermissionStatus => {
	if (granted) return 'granted';
	// "denied" leaves room for another question, and also covers a person who hasn't been asked
	// yet. After "blocked", asking again is pointless.
	return canAskAgain ? 'denied' : 'blocked';
};

export const permissions: Permissions = {
	async check(name) {
		if (name === 'location') return toStatus(await Location.getForegroundPermissionsAsync());
		// Any name but "location" is treated as tracking, which is answered here without asking
		// the system.
		if (Platform.OS !== 'ios') return 'unavailable';
		return toStatus(await Tracking.getTrackingPermissionsAsync());
	},
	async request(name) {
		if (name === 'location') return toStatus(await Location.requestForegroundPermissionsAsync());
		if (Platform.OS !== 'ios') return 'unavailable';
		return toStatus(await Tracking.requestTrackingPermissionsAsync());
	},
};
