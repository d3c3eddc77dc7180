/*
 * Drives the notification code from outside: simulated device events or direct calls go in, and
 * the mocked views and the journal show what came of them. The handlers are registered once by
 * `configure`, before the first test, and stay registered, so each test starts by clearing the
 * mocks, the simulated device, the stored data and the journal. Links of the marketing service
 * open after a delay, which is why those tests use fake timers.
 */
import { setAvoidGMS } from '@/core/device/avoidGMS';
import { DeviceProfile } from '@/core/device/DeviceProfile';
import { LocalDataStorage } from '@/core/storage/LocalDataStorage';
import { deviceEvents } from '@/platform/browser/deviceEvents';
import { simulatedDevice } from '@/platform/browser/simulatedDevice';
import type { PushMessage, PushPermission } from '@/platform/contracts/Notifications';
import { journal } from '@/platform/journal';
import type { PushPermissionSource } from './askForPushPermission';
import { NotificationHelper } from './NotificationHelper';

const views = {
	showInfo: jest.fn(),
	showOkCancel: jest.fn(),
	showPermissionPopup: jest.fn(),
	openPermissionScreen: jest.fn(),
	openHomeAirport: jest.fn(),
	openLink: jest.fn().mockResolvedValue(undefined),
};
const { openLink } = views;
const events = () => journal.read('analytics', 'logEvent').map(({ args }) => args);

beforeAll(() => NotificationHelper.configure(views));

beforeEach(() => {
	// Clears the recorded calls only; `openLink` keeps returning a resolved promise.
	jest.clearAllMocks();
	setAvoidGMS(false);
	simulatedDevice.reset();
	LocalDataStorage.clearAllData();
	journal.clear();
});

describe('a tapped notification', () => {
	beforeEach(() => jest.useFakeTimers());

	test('of the marketing service opens its link once the app is in the foreground', () => {
		// The badge is set at the tap itself, while the link waits for a timer that has fired by
		// 500 ms.
		deviceEvents.pushTapped.emit({ data: { a: 'Text', uri: 'tarvolin://rewards' } });
		expect(openLink).not.toHaveBeenCalled();
		expect(journal.read('localNotifications', 'setBadge')).toHaveLength(1);

		jest.advanceTimersByTime(500);
		expect(openLink).toHaveBeenCalledWith('tarvolin://rewards');
	});

	test('whose link the marketing service opens is only reported', () => {
		const data = { a: 'Text', uri: 'tarvolin://rewards', ab_use_webview: 'true' };
		deviceEvents.pushTapped.emit({ data });
		// Running every timer shows that the link isn't merely delayed, as it is in the test
		// above.
		jest.runAllTimers();

		expect(openLink).not.toHaveBeenCalled();
		expect(events()).toMatchObject([
			{ params: { notification_type: 'braze', has_deeplink: true } },
		]);
	});

	const query = {
		src_airport: { value: 'JFK' },
		dst_airport: { value: 'LAX' },
		depart_date: '2025-05-01',
	};
	test.each([
		['its search, one way', JSON.stringify({ query }), ['/flights/JFK/LAX/2025-05-01']],
		[
			'its search, with the return',
			JSON.stringify({ query: { ...query, return_date: '2025-05-08' } }),
			['/flights/JFK/LAX/2025-05-01/2025-05-08'],
		],
		['nothing without a date', JSON.stringify({ query: { ...query, depart_date: '' } }), []],
		['nothing for half a record', '{"query":', []],
	])('of a price alert opens %s', (_, search, paths) => {
		// The search arrives as a JSON string, so it may be cut off. Such a record must neither
		// throw nor open anything, and the badge is set all the same.
		deviceEvents.pushTapped.emit({ data: { type: 'alert', search } });

		// No timer is advanced here: unlike the marketing links, a search opens during the tap.
		// Only the paths are compared, so the rest of the link may vary.
		expect(openLink.mock.calls.map(([link]) => new URL(link).pathname)).toEqual(paths);
		expect(journal.read('localNotifications', 'setBadge')).toHaveLength(1);
	});
});

describe('a message that arrives in the foreground', () => {
	const notification = { title: 'Price drop', body: 'Now $99' };

	test('is shown, and offers its link', () => {
		deviceEvents.pushDelivered.emit({ notification });
		expect(views.showInfo).toHaveBeenCalledWith('Price drop', 'Now $99');

		deviceEvents.pushDelivered.emit({ notification, data: { link: 'tarvolin://x' } });
		// Confirms the dialog as the user would; the link opens only then, and the tap is reported
		// after the two received messages.
		views.showOkCancel.mock.calls[0]?.[2].okAction();
		expect(openLink).toHaveBeenCalledWith('tarvolin://x');
		expect(events().map(({ name }) => name)).toEqual([
			'ev__notification_received0',
			'ev__notification_received0',
			'ev__notification_tapped0',
		]);
	});

	// An empty body counts as no text, even with a title. A dropped message isn't reported either.
	test.each<PushMessage>([
		{ notification: { title: 'Price drop', body: '' } },
		{ data: { a: 'Text' } },
	])('without a text is dropped', (message) => {
		deviceEvents.pushDelivered.emit(message);
		expect(views.showInfo).not.toHaveBeenCalled();
		expect(events()).toEqual([]);
	});
});

describe('asking for permission', () => {
	// Names whatever was opened, grouped by kind and not in order of time. An empty list means
	// that the user wasn't bothered.
	const asked = () => [
		...views.openPermissionScreen.mock.calls.map(([screen]) => screen),
		...views.showPermissionPopup.mock.calls.map(() => 'popup'),
		...views.openHomeAirport.mock.calls.map(() => 'HomeAirport'),
	];

	// An earlier dismissal silences `open_flights` but not `add_favorite`, which asks even after a
	// denial. Closing the onboarding leads to the home airport instead of the permission screen.
	test.each<[PushPermissionSource, PushPermission, boolean, string[]]>([
		['open_flights', 'notDetermined', false, ['NotificationPermissionColor']],
		['open_flights', 'notDetermined', true, []],
		['open_flights', 'authorized', false, []],
		['add_favorite', 'denied', true, ['NotificationPermissionColor']],
		['close_onboarding', 'notDetermined', false, ['HomeAirport']],
	])('%s while %s, dismissed before: %s', async (source, pushPermission, isDismissed, screens) => {
		simulatedDevice.set({ pushPermission });
		LocalDataStorage.setPushNotificationDismiss(isDismissed);
		await NotificationHelper.askForPushPermission(source);
		expect(asked()).toEqual(screens);
	});

	test('a device without Google services is never asked', async () => {
		// Set after `configure` has run, so this covers the checks made at the time of asking, not
		// the skipped registration.
		setAvoidGMS(true);
		await NotificationHelper.askForPushPermission('add_favorite');
		expect(asked()).toEqual([]);
		expect(await NotificationHelper.hasPushPermission()).toBe(false);
	});
});

// The link may come as `link` or, beside an `ab` entry, as `ab_uri`.
test.each([
	{ link: 'tarvolin://rewards' },
	{ ab: { c: 'campaign' }, ab_uri: 'tarvolin://rewards' },
])('on iPhones, a tap on a message with %j opens its link', (data) => {
	jest.useFakeTimers();
	// Has to precede `configure`, which reads the platform while registering and adds the handler
	// for opened messages only where it isn't Android.
	jest.replaceProperty(DeviceProfile, 'isAndroid', false);
	NotificationHelper.configure(views);
	deviceEvents.pushTapped.emit({ data });
	jest.advanceTimersByTime(500);
	expect(openLink).toHaveBeenCalledWith('tarvolin://rewards');
});
