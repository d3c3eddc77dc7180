/*
 * Stands in for the push service in the browser: permission and platform come from the simulated
 * device, and messages, taps and new tokens from deviceEvents. It reports only launch messages and
 * taps with a link, leaving the rest to localNotifications, which gets its token and asks for
 * permission through this module.
 */
import { deviceEvents } from '../browser/deviceEvents';
import { simulatedDevice } from '../browser/simulatedDevice';
import { hasLink, type PushMessaging } from '../contracts/Notifications';
import { journal } from '../journal';

export const pushMessaging: PushMessaging = {
	getToken: async () => 'browser-push-token',
	async deleteToken() {
		journal.write('pushMessaging', 'deleteToken');
	},
	getPermission: async () => simulatedDevice.get('pushPermission'),
	async requestPermission() {
		journal.write('pushMessaging', 'requestPermission');
		// Only a user who hasn't been asked can answer, so an earlier choice stays. If the answer
		// is "authorized", the watcher in localNotifications then registers.
		if (simulatedDevice.get('pushPermission') === 'notDetermined') {
			simulatedDevice.set({ pushPermission: simulatedDevice.get('pushAnswer') });
		}
		return simulatedDevice.get('pushPermission');
	},
	async registerDevice() {
		journal.write('pushMessaging', 'registerDevice');
	},
	getApnsToken: async () =>
		simulatedDevice.get('platform') === 'ios' ? 'browser-apns-token' : null,
	async getInitialNotification() {
		const message = simulatedDevice.get('launchNotification');
		return message && hasLink(message) ? message : null;
	},
	onNotificationOpened: (listener) =>
		deviceEvents.pushTapped.subscribe((message) => {
			if (hasLink(message)) listener(message);
		}),
	onMessage: deviceEvents.pushDelivered.subscribe,
	setBackgroundHandler(handler) {
		deviceEvents.pushDeliveredInBackground.subscribe(handler);
	},
	onTokenRefresh: deviceEvents.pushTokenRefreshed.subscribe,
};
