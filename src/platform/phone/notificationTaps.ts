import {
	addNotificationResponseReceivedListener,
	getLastNotificationResponse,
} from 'expo-notifications';
import type { PushMessage } from '../contracts/PushMessage';
import { toPushMessage } from './toPushMessage';

const launch = getLastNotificationResponse()?.notification;

export const launchMessage = launch ? toPushMessage(launch) : null;

/** Taps while the app runs: the system repeats the one that started the app to the first listener. */
export function onNotificationTapped(listener: (message: PushMessage) => void) {
	const subscription = addNotificationResponseReceivedListener(({ notification }) => {
		if (notification.request.identifier !== launch?.request.identifier) {
			listener(toPushMessage(notification));
		}
	});
	return () => subscription.remove();
}
