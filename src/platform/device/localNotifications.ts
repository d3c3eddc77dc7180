/*
 * Stands in for the phone's notifications in the browser, with the permission and launch message
 * of the simulated device and the taps of deviceEvents. Messages without a link go to
 * onNotification, and pushMessaging handles the others. Badge counts and finish calls only reach
 * the journal.
 */
import { deviceEvents } from '../browser/deviceEvents';
import { simulatedDevice } from '../browser/simulatedDevice';
import { hasLink, type LocalNotifications, type PushMessage } from '../contracts/Notifications';
import { journal } from '../journal';
import { pushMessaging } from './pushMessaging';

/**
 * Only iOS messages get a finish callback.
 */
const asReceived = (message: PushMessage): PushMessage =>
	simulatedDevice.get('platform') === 'ios'
		? {
				...message,
				finish: (result) => journal.write('localNotifications', 'finish', { result }),
			}
		: message;

export const localNotifications: LocalNotifications = {
	configure({ onRegistered, onNotification }) {
		journal.write('localNotifications', 'configure');
		const registerIfAllowed = async () => {
			if (simulatedDevice.get('pushPermission') === 'authorized') {
				onRegistered(await pushMessaging.getToken());
			}
		};
		registerIfAllowed();
		// Permission granted later, on the device or through requestPermission, leads to
		// registration here.
		simulatedDevice.watch('pushPermission', registerIfAllowed);

		const deliver = (message: PushMessage) => {
			if (!hasLink(message)) onNotification(asReceived(message));
		};
		const launchedBy = simulatedDevice.get('launchNotification');
		// Delivered before configure returns, so ahead of any later tap.
		if (launchedBy) deliver(launchedBy);
		deviceEvents.pushTapped.subscribe(deliver);
	},
	async requestPermission() {
		await pushMessaging.requestPermission();
	},
	async setBadge(count) {
		journal.write('localNotifications', 'setBadge', { count });
	},
};
