/*
 * Runs the native notification modules with the system's answers replaced by spies: how
 * permissions are read, when the system is asked, who reports a tap, when the device registers and
 * what signing out ends. Both localNotifications and pushMessaging rely on the launch message kept
 * in notifications, so the test of taps sets up both and reads the initial message before it
 * replays any tap.
 */
import * as system from 'expo-notifications';
import { Platform } from 'react-native';
import { hasLink } from '../contracts/Notifications';
import { localNotifications } from './localNotifications';
import { getPushPermission } from './notifications';
import { pushMessaging } from './pushMessaging';

type Response = Parameters<Parameters<typeof system.addNotificationResponseReceivedListener>[0]>[0];

/**
 * Holds just the fields that the code reads. The identifier tells the launch tap from later ones,
 * and with a null trigger the data comes from the content alone.
 */
const tap = (identifier: string, data: Record<string, string>) =>
	({ notification: { request: { identifier, trigger: null, content: { data } } } }) as Response;

test.each([
	['never asked', { granted: false, canAskAgain: true, status: 'undetermined' }, 'notDetermined'],
	[
		'never asked on Android 13',
		{ granted: false, canAskAgain: true, status: 'denied' },
		'notDetermined',
	],
	['refused for good', { granted: false, canAskAgain: false, status: 'denied' }, 'denied'],
	['granted', { granted: true, canAskAgain: true, status: 'granted' }, 'authorized'],
])('permission to notify: %s', async (_, answer, expected) => {
	jest.spyOn(system, 'getPermissionsAsync').mockResolvedValueOnce(answer as never);
	expect(await getPushPermission()).toBe(expected);
});

// Only the first permission, not granted but still open, gets past the early return in
// requestPushPermission.
test.each([
	[{ granted: false, canAskAgain: true }, 1],
	[{ granted: false, canAskAgain: false }, 0],
	[{ granted: true, canAskAgain: true }, 0],
])('with the permission %j, the system is asked %i times', async (permission, count) => {
	jest.spyOn(system, 'getPermissionsAsync').mockResolvedValueOnce(permission as never);
	// A method that is already spied on keeps its spy, so calls from earlier rows must be cleared
	// before counting.
	const ask = jest.spyOn(system, 'requestPermissionsAsync').mockClear();
	await pushMessaging.requestPermission();
	expect(ask).toHaveBeenCalledTimes(count);
});

test('a tap that starts the app is reported once, even if it comes late and twice', async () => {
	const launch = tap('first', { link: 'tarvolin://flights' });
	const ask = jest.spyOn(system, 'getLastNotificationResponse').mockReturnValue(launch);
	// Android may have loaded the scripts before the tap, for a silent message.
	if (Platform.OS === 'android') ask.mockReturnValueOnce(null);
	const listen = jest.spyOn(system, 'addNotificationResponseReceivedListener');
	const taps: string[] = [];
	// On Android this finds no launch tap and stores null, so getInitialNotification below looks
	// again. On iOS the first read is final.
	localNotifications.configure({ onRegistered() {}, onNotification: () => taps.push('local') });
	pushMessaging.onNotificationOpened((message) => taps.push(String(message.data?.link)));
	const initial = await pushMessaging.getInitialNotification();
	expect(initial && hasLink(initial)).toBe(true);

	// The first response repeats the launch tap, which both modules skip by its identifier. The
	// second has a link and goes to pushMessaging, the third has none and goes to
	// localNotifications.
	for (const response of [launch, tap('second', { link: 'tarvolin://cars' }), tap('third', {})]) {
		// Each module has added its own listener, and the system would call both.
		for (const [listener] of listen.mock.calls) listener(response);
	}
	expect(taps).toEqual(['tarvolin://cars', 'local']);
});

test('the device registers as soon as the user has allowed notifications', async () => {
	const permission = jest.spyOn(system, 'getPermissionsAsync');
	const onRegistered = jest.fn();
	localNotifications.configure({ onRegistered, onNotification() {} });
	await localNotifications.requestPermission();
	// Without permission, register returns before it reads a token.
	expect(onRegistered).not.toHaveBeenCalled();

	permission.mockResolvedValue({ granted: true, canAskAgain: true } as never);
	await localNotifications.requestPermission();
	expect(onRegistered.mock.calls).toEqual([['token']]);
});

test('signing out ends the messages of Android, but not those of an iPhone’s next user', async () => {
	const unregister = jest.spyOn(system, 'unregisterForNotificationsAsync').mockResolvedValue();
	await pushMessaging.deleteToken();
	// The expected count depends on the platform the test runs as.
	expect(unregister).toHaveBeenCalledTimes(Platform.OS === 'ios' ? 0 : 1);
});
