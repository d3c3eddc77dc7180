/*
 * Reads or requests the permission for notifications and reduces the system's detailed answer to
 * one word.
 */
import {
	getPermissionsAsync,
	IosAuthorizationStatus,
	type NotificationPermissionsStatus,
	requestPermissionsAsync,
} from 'expo-notifications';
import type { PushPermission } from '../contracts/PushMessaging';

const toPermission = ({ ios, granted, status }: NotificationPermissionsStatus): PushPermission => {
	// Comes before `granted`, so that a provisional permission is never reported as a full one.
	// Android's answer has no `ios` part and passes on.
	if (ios?.status === IosAuthorizationStatus.PROVISIONAL) return 'provisional';
	if (granted) return 'authorized';
	return status === 'undetermined' ? 'notDetermined' : 'denied';
};

export const getPushPermission = async () => toPermission(await getPermissionsAsync());

/**
 * The options concern iOS only. The result is translated just as in `getPushPermission`.
 */
export const requestPushPermission = async () =>
	toPermission(
		await requestPermissionsAsync({
			ios: { allowAlert: true, allowBadge: true, allowSound: true },
		}),
	);
