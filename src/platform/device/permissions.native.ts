import ExpoConstants from 'expo-constants';
import * as Location from 'expo-location';
import * as Tracking from 'expo-tracking-transparency';
import { Platform } from 'react-native';
import type { PermissionStatus, Permissions } from '../contracts/Permissions';

type SystemAnswer = { readonly granted: boolean; readonly canAskAgain: boolean };

const toStatus = ({ granted, canAskAgain }: SystemAnswer): PermissionStatus => {
	if (granted) return 'granted';
	return canAskAgain ? 'denied' : 'blocked';
};

/**
 * iOS ends an app that even looks up this permission without a reason in its package, and builds
 * that don't ask for it have none.
 */
const canAskForTracking = () =>
	Platform.OS === 'ios' && ExpoConstants.expoConfig?.extra?.settings.asksForTracking;

export const permissions: Permissions = {
	async check(name) {
		if (name === 'location') return toStatus(await Location.getForegroundPermissionsAsync());
		if (!canAskForTracking()) return 'unavailable';
		return toStatus(await Tracking.getTrackingPermissionsAsync());
	},
	async request(name) {
		if (name === 'location') return toStatus(await Location.requestForegroundPermissionsAsync());
		if (!canAskForTracking()) return 'unavailable';
		return toStatus(await Tracking.requestTrackingPermissionsAsync());
	},
};
