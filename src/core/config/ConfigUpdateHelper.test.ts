/*
 * Runs the real refresh against a stubbed `Router.requestJSON` and reads the result back through
 * `Config` and `LocalDataStorage`. The time of the last automatic attempt lives in the module and
 * isn't reset between tests.
 */
import '@/core/analytics/AnalyticsHelper';
import { Router } from '@/core/backend/Router';
import { LocalDataStorage } from '@/core/storage/LocalDataStorage';
import { Config } from './Config';
import { ConfigUpdateHelper } from './ConfigUpdateHelper';

const requestJSON = jest.spyOn(Router, 'requestJSON');
const answer = (reply: object) => requestJSON.mockResolvedValue(reply);

beforeEach(() => {
	LocalDataStorage.clearAllData();
	requestJSON.mockReset();
});

test('asks by itself at most once a minute, counted from the start of the last attempt', async () => {
	jest.useFakeTimers({ now: 1_000_000 });
	requestJSON.mockRejectedValue(new Error('Timeout'));
	// A direct refresh doesn't set that time, so the automatic one right after it still sends its
	// request.
	await ConfigUpdateHelper.refresh();
	requestJSON.mockClear();

	await ConfigUpdateHelper.refreshIfNeeded();
	// Exactly 60,000 ms is still too soon; the extra millisecond below lets the next request out.
	// The failed attempt counts too, since its time is set before the request.
	jest.advanceTimersByTime(60_000);
	await ConfigUpdateHelper.refreshIfNeeded();
	expect(requestJSON).toHaveBeenCalledTimes(1);

	jest.advanceTimersByTime(1);
	await ConfigUpdateHelper.refreshIfNeeded();
	expect(requestJSON).toHaveBeenCalledTimes(2);
	jest.mocked(console.warn).mockClear();
});

test('null restores the built-in value, a missing field mostly keeps the stored one', async () => {
	LocalDataStorage.setHotelCheckoutEnabled(false);
	LocalDataStorage.setBwtEnabled(false);
	LocalDataStorage.setTikTokEnabled(true);
	LocalDataStorage.setBrazeUserID('before');
	LocalDataStorage.setTravelTuesdayStart('2025-12-02');
	// Null resets the hotel switch but leaves the promotion's start date alone. Of the fields not
	// sent, `bwt_enabled` keeps its stored value, while `tiktok` becomes false and the user id is
	// cleared.
	answer({
		features: { hotel_checkout: null, travel_tuesday_start: null },
	});

	await ConfigUpdateHelper.refresh();

	expect(Config.getBooleanValue('isHotelCheckoutEnabled')).toBe(true);
	expect(Config.getBooleanValue('isBwtEnabled')).toBe(false);
	expect(Config.getBooleanValue('isTikTokEnabled')).toBe(false);
	expect(Config.getBooleanValue('isBrazeEnabled')).toBe(false);
	expect(LocalDataStorage.getTravelTuesdayStart()).toBe('2025-12-02');
});

test('a reply without features still tells that an update is needed, and is reported', async () => {
	answer({ needs_update: true, braze_user_id: 'new' });

	// `needs_update` is stored before the missing features throw; the user id comes after that and
	// is never reached.
	expect(await ConfigUpdateHelper.refresh()).toBeUndefined();

	expect(Config.getBooleanValue('isUpdateNeeded')).toBe(true);
	expect(LocalDataStorage.getBrazeUserID()).toBeUndefined();
	expect(console.warn).toHaveBeenCalledWith(
		expect.stringContaining('RequestType.GENERAL_FETCH_CONFIG'),
	);
	jest.mocked(console.warn).mockClear();
});

test('a late reply brings the settings, but not the id of a user who has left', async () => {
	LocalDataStorage.setSessionID("Ann's");
	answer({ braze_user_id: 'Ann', features: { tiktok: true } });
	// Not awaited: the refresh notes the current session before it waits for the reply, and the
	// session changes in between.
	const refreshed = ConfigUpdateHelper.refresh();
	LocalDataStorage.setSessionID("Bob's");
	await refreshed;
	expect(Config.getBooleanValue('isTikTokEnabled')).toBe(true);
	expect(LocalDataStorage.getBrazeUserID()).toBeUndefined();

	answer({ braze_user_id: 'Bob', features: {} });
	await ConfigUpdateHelper.refresh();
	expect(LocalDataStorage.getBrazeUserID()).toBe('Bob');
});
