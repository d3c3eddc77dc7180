/*
 * Checks that localNotifications and pushMessaging divide messages by their link, so that exactly
 * one of them reports a tap. The message first starts the app and is then tapped while it runs.
 */
import { deviceEvents } from '../browser/deviceEvents';
import { simulatedDevice } from '../browser/simulatedDevice';
import type { PushMessage } from '../contracts/Notifications';
import { localNotifications } from './localNotifications';
import { pushMessaging } from './pushMessaging';

const linked: PushMessage = { data: { link: 'tarvolin://flights' } };
const marketing: PushMessage = { data: { a: 'Sale', uri: 'tarvolin://hotels' } };

test.each([
	['a linked message', linked, 'push'],
	['any other', marketing, 'local'],
])('a tap on %s is reported once, whether or not the app was running', async (_, message, road) => {
	const taps: string[] = [];
	simulatedDevice.set({ launchNotification: message });
	localNotifications.configure({
		onRegistered: () => {},
		onNotification: () => taps.push('local'),
	});
	// By now configure has already delivered a launch message without a link.
	if (await pushMessaging.getInitialNotification()) taps.push('push');
	expect(taps).toEqual([road]);

	const stop = pushMessaging.onNotificationOpened(() => taps.push('push'));
	deviceEvents.pushTapped.emit(message);
	// The listener from configure stays subscribed, but writes only to its own test's array.
	stop();
	expect(taps).toEqual([road, road]);
});
