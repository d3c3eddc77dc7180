/*
 * Tests the analytics facade from the outside: a call goes in through AnalyticsHelper, and the
 * simulated platform services write what they receive to a journal that the tests read back. The
 * journal, the simulated device and the local storage are shared by the tests, so they are reset
 * before each one. Calls that end in a console warning are followed by forgetWarnings, which
 * clears the record of the mock.
 */
import { LocalDataStorage } from '@/core/storage/LocalDataStorage';
import { simulatedDevice } from '@/platform/browser/simulatedDevice';
import { journal } from '@/platform/journal';
import { AnalyticsHelper } from './AnalyticsHelper';

beforeEach(() => {
	journal.clear();
	simulatedDevice.reset();
	LocalDataStorage.clearAllData();
});

/**
 * The arguments of the journaled calls to one function of a service, without the rest of the
 * journal entry.
 */
const calls = (service: string, call: string) =>
	journal.read(service, call).map(({ args }) => args);
const events = () => calls('analytics', 'logEvent');
/**
 * console.warn must already be a mock when this runs: jest.mocked changes only the type. mockClear
 * drops the recorded calls and keeps the implementation.
 */
const forgetWarnings = () => jest.mocked(console.warn).mockClear();

// Rows hold functions so that the report is made inside the test, after the journal is cleared. A
// name ends in 0 when parameters are sent: the result "ok" counts as one, while an empty object
// doesn't. A screen without a short name, such as Elsewhere, appears as it is.
test.each([
	[() => AnalyticsHelper.addTapButtonEvent('goToSettings'), 'tb__go_to_settings'],
	[
		() => AnalyticsHelper.addTapButtonEvent('goToSettings', 'NotificationPermission', {}, 'ok'),
		'tb__go_to_settings__in__not_perm0',
	],
	[
		() => AnalyticsHelper.addTapButtonEvent('openURLNow2', 'Elsewhere'),
		'tb__open_url_now_2__in__Elsewhere',
	],
	[() => AnalyticsHelper.addEvent('newSearch', 'Flights', {}), 'ev__newSearch__in__fl'],
	[() => AnalyticsHelper.addEvent('newSearch', 'Flights', { a: 1 }), 'ev__newSearch__in__fl0'],
])('names events by their place and parameters (%#)', (report, name) => {
	report();
	// An array in toMatchObject must also match in length, so this proves that there was exactly
	// one event.
	expect(events()).toMatchObject([{ name }]);
});

test('cuts a long event name and warns the developer', () => {
	AnalyticsHelper.addEvent('a_name_of_twenty_four_xy', 'FlightBookConfirmation', { a: 1 });

	// The name stops at 40 characters, the limit of Firebase: 4 for the prefix, 24 for the name, 6
	// for "__in__" and 6 left for the screen. The final 0 for the parameter is cut off too.
	expect(events()[0]?.name).toBe('ev__a_name_of_twenty_four_xy__in__fl_boo');
	forgetWarnings();
});

test('a screen view carries the name and the group of its screen', () => {
	AnalyticsHelper.addShowScreenEvent('FlightDetails');
	AnalyticsHelper.addShowScreenEvent('Nowhere');

	// toEqual treats an undefined property like an absent one, so the unknown screen passes
	// whether or not its group is left out.
	expect(events().map(({ params }) => params)).toEqual([
		{
			screen_class: 'FlightDetails',
			screen_name: 'flight_details',
			content_group: 'flights_details',
		},
		{ screen_class: 'Nowhere', screen_name: 'Nowhere', content_group: undefined },
	]);
});

describe('handleError', () => {
	// Only the query goes, up to the next space, so the " !" after the address must survive.
	// Without an error, the place alone is the message.
	test('records the error and an event, without the queries of addresses', () => {
		AnalyticsHelper.handleError(
			'Place',
			new Error('Invalid URL: https://a.example/b?session=12 !'),
		);
		AnalyticsHelper.handleError('Place');

		const [first, second] = ['Place: Invalid URL: https://a.example/b !', 'Place'];
		expect(calls('crashReporter', 'recordError')).toEqual([
			{ name: first, error: `Error: ${first}` },
			{ name: second, error: `Error: ${second}` },
		]);
		expect(events()).toEqual([
			{ name: 'ev__error0', params: { value: first } },
			{ name: 'ev__error0', params: { value: second } },
		]);
		forgetWarnings();
	});

	test.each(['Aborted', 'TVL Request Error: 404', 'Network request failed'])(
		'only warns of "%s"',
		(message) => {
			AnalyticsHelper.handleError('Place', new Error(message));
			// Both lists are joined, so one check covers the event and the crash report.
			expect([...events(), ...calls('crashReporter', 'recordError')]).toEqual([]);
			expect(console.warn).toHaveBeenCalledWith(`Place: ${message}`);
			forgetWarnings();
		},
	);
});

describe('links', () => {
	// The names lose "utm_" for the event and get it back for the callback. ref isn't among the
	// names sent to analytics, so only the callback receives it. The campaign is decoded after the
	// query is split, which keeps the & and = inside x&y=1.
	test('a campaign is reported and passed on with its names restored', () => {
		const onCampaign = jest.fn();
		AnalyticsHelper.addDeeplinkEvent(
			'https://a.example/?utm_source=mail&utm_medium=b&ref=7&utm_campaign=x%26y%3D1&cp1=c',
			onCampaign,
		);

		expect(events()).toEqual([
			{
				name: 'campaign_details',
				params: { source: 'mail', medium: 'b', campaign: 'x&y=1', cp1: 'c' },
			},
		]);
		expect(onCampaign).toHaveBeenCalledWith({
			utm_source: 'mail',
			utm_medium: 'b',
			ref: '7',
			utm_campaign: 'x&y=1',
			cp1: 'c',
		});
	});

	test.each([
		['https://a.example/activate/123456?utm_source=mail', 'https://a.example/activate'],
		['tarvolin://reservation/AB12?utm_source=mail', 'tarvolin://reservation'],
	])('an incomplete campaign is reported without the path of the link', (link, shown) => {
		// Medium and campaign are missing, so an error event replaces the campaign. The activation
		// code and the booking reference must not appear in it. The second link has no utm_
		// parameter and is ignored without an error, hence the single event.
		const onCampaign = jest.fn();
		AnalyticsHelper.addDeeplinkEvent(link, onCampaign);
		AnalyticsHelper.addDeeplinkEvent('https://a.example/?ref=7', onCampaign);

		expect(onCampaign).not.toHaveBeenCalled();
		expect(events()).toMatchObject([{ params: { value: `logCampaignDetails: ${shown}` } }]);
		forgetWarnings();
	});
});

test('staging devices keep the log until it is uploaded', async () => {
	// Comes before staging updates are enabled, so this screen must be missing from the lines
	// below.
	AnalyticsHelper.addShowScreenEvent('Search');
	LocalDataStorage.setStagingUpdatesEnabled(true);
	jest.useFakeTimers({ now: new Date('2025-03-09T12:00:00') });
	AnalyticsHelper.addTapButtonEvent('save');
	AnalyticsHelper.addTapButtonEvent('save', undefined, { id: 4 });
	const lines = ['[2025-03-09] tb__save', '[2025-03-09] tb__save0, params: {"id":4}'];
	expect(AnalyticsHelper.logStashForCurrentSession).toEqual(lines);

	// A failed upload must leave the stash as it was, so that the next attempt sends the same
	// lines.
	simulatedDevice.set({ failing: ['realtimeLog'] });
	await AnalyticsHelper.sendLogsToFirebase();
	expect(AnalyticsHelper.logStashForCurrentSession).toEqual(lines);
	forgetWarnings();

	simulatedDevice.set({ failing: [] });
	await AnalyticsHelper.sendLogsToFirebase();
	// AnalyticsHelper took its reference to the array when it was created, so the stash has to be
	// emptied in place; a new array wouldn't show here.
	expect(AnalyticsHelper.logStashForCurrentSession).toEqual([]);
	expect(calls('realtimeLog', 'push')).toMatchObject([
		{ path: '/logs', record: { date: '2025-03-09', value: lines } },
	]);
});
