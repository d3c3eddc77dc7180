/*
 * Exercises the settings store from outside, with localStorage in the place of the device. A test
 * starts the app, changes values through the setters or writes raw text to localStorage, and then
 * checks the getters, the raw keys or the events on the bus. A second start stands for a restart,
 * so it sees just what reached the device. Settings lie under "async:" keys and the widgets'
 * copies under "widget:" keys. What one start returns belongs together: its bus and reporter are
 * not those of another start.
 */
import type { FlightSearchAlert } from '@/core/user/FlightSearchAlert';

/** Restarts the app: memory is empty, the device's stores keep their data. */
async function start() {
	// Without this the imports below would return the modules already loaded, with their values
	// still in memory, and a restart would prove nothing about the device.
	jest.resetModules();
	const { LocalDataStorage } = await import('./LocalDataStorage');
	const { subscribe } = await import('@/core/bus/bus');
	const topics = await import('@/core/constants/topics');
	const { setErrorReporter } = await import('@/core/errors');
	const { simulatedDevice } = await import('@/platform/browser/simulatedDevice');
	const report = jest.fn();
	// Set before init, so that a failure while loading reaches the mock.
	setErrorReporter(report);
	return { LocalDataStorage, subscribe, topics, report, simulatedDevice };
}

async function startLoaded() {
	const app = await start();
	await app.LocalDataStorage.init();
	return app;
}

/**
 * The id is also the day of departure: 2 gives 2030-05-02. Use one digit, or the date is
 * malformed.
 */
const alert = (id: number, enabled: boolean): FlightSearchAlert => ({
	id,
	src: 'JFK',
	dst: 'LAX',
	depart_date: `2030-05-0${id}`,
	return_date: null,
	enabled,
	filters: null,
	price: 9900,
	price_diff: 0,
	src_city: null,
	dst_city: null,
});

// Resetting the modules doesn't empty localStorage, so values would leak from one test into the
// next.
beforeEach(() => localStorage.clear());

test('settings survive a restart, and a damaged one falls back to its default', async () => {
	const before = await startLoaded();
	// The empty text, 0 and false are real choices. A fallback that tested for truthiness would
	// replace them with defaults, such as true for the location.
	before.LocalDataStorage.setSuggestionHotelsDestination('');
	before.LocalDataStorage.setMostRecentFlightSearchType(0);
	before.LocalDataStorage.setIsLocationEnabled(false);
	before.LocalDataStorage.setUserPreferences({ first_name: 'Ada' });
	before.LocalDataStorage.setSelectedPromoCode('SUMMER');
	// Without an argument the setter removes the code that was just stored.
	before.LocalDataStorage.setSelectedPromoCode();
	// Text that isn't JSON is loaded as it stands. That is no currency record, so the default
	// applies, whereas the referrer link below may be any text and survives.
	localStorage.setItem('async:USER_CURRENCY', 'no JSON');
	localStorage.setItem('async:LS_KEY_REFERRER_LINK', 'bare text');
	// This parses, but the title is a number and there is no name with a value, so neither form of
	// a flight place fits.
	localStorage.setItem('async:SUGGESTIONS_FLIGHTS_TO_AIRPORT_NEW', '{"title":7,"_slug":"JFK"}');

	const { LocalDataStorage } = await startLoaded();

	expect(LocalDataStorage.getSuggestionHotelsDestination()).toBe('');
	expect(LocalDataStorage.getMostRecentFlightSearchType()).toBe(0);
	expect(LocalDataStorage.getIsLocationEnabled()).toBe(false);
	expect(LocalDataStorage.getUserPreferences()).toEqual({ first_name: 'Ada' });
	expect(LocalDataStorage.getSelectedPromoCode()).toBeUndefined();
	expect(LocalDataStorage.getUserCurrency()).toEqual({ currency_code: 'USD', currency_rate: 1 });
	expect(LocalDataStorage.getReferrerLink()).toBe('bare text');
	expect(LocalDataStorage.getSuggestionFlightsToAirportNew()).toBeUndefined();
});

test.each([
	[0.9, ['EUR', 0.9]],
	['0.9', ['EUR', 0.9]],
	['abc', ['USD', 1]],
	[-1, ['USD', 1]],
	[null, ['USD', 1]],
])('a currency at the rate %j shows prices', async (currency_rate, expected) => {
	localStorage.setItem(
		'async:USER_CURRENCY',
		JSON.stringify({ currency_code: 'EUR', currency_rate }),
	);
	const { LocalDataStorage } = await startLoaded();
	// Compares code and rate by position. It works because the spread in withUsableRate keeps the
	// order of the stored fields, even when the text '0.9' becomes the number 0.9.
	expect(Object.values(LocalDataStorage.getUserCurrency())).toEqual(expected);
});

test('a store that cannot be read does not keep the app from starting', async () => {
	const { LocalDataStorage, report, simulatedDevice } = await start();
	// The failure must be set between start and init, on the device that belongs to this start.
	simulatedDevice.set({ failing: ['asyncStore'] });

	expect(LocalDataStorage.isInitialized).toBe(false);
	await LocalDataStorage.init();

	expect(LocalDataStorage.isInitialized).toBe(true);
	expect(report).toHaveBeenCalledWith('LocalDataStorage.init', expect.any(Error));
});

test('price alerts are stored before their number is announced', async () => {
	const { LocalDataStorage, subscribe, topics } = await startLoaded();
	const heard: unknown[] = [];
	// Reading the favorites inside the listener shows what was already stored at the moment of the
	// event, which a check afterwards couldn't tell.
	subscribe(topics.EVENTS_SEARCH_TRACKED, ({ number }) =>
		heard.push([number, LocalDataStorage.getFavorites().length]),
	);

	// Two of the three are enabled, so 2 is announced, while the widgets' copy holds all 3.
	LocalDataStorage.setFavorites([alert(1, true), alert(2, false), alert(3, true)]);
	expect(LocalDataStorage.getFavorites(true)).toHaveLength(3);
	expect(JSON.parse(localStorage.getItem('widget:favorites') ?? '')).toHaveLength(3);

	LocalDataStorage.setFavorites(null);
	expect(localStorage.getItem('widget:favorites')).toBe('null');
	expect(heard).toEqual([
		[2, 2],
		[0, 0],
	]);
});

test('forgets the last notified price of disabled alerts too', async () => {
	const { LocalDataStorage } = await startLoaded();
	const route = { from: 'JFK', to: 'LAX', when: '2030-05-01' };
	LocalDataStorage.setFavorites([alert(1, false)]);
	LocalDataStorage.setFavoriteLastNotificationPrice(route, 99);
	// The route has no return date, so its key ends in "null".
	expect(localStorage.getItem('async:FAVORITE_NOTIFICATION_PRICE_JFK_LAX_2030-05-01null')).toBe(
		'99',
	);

	// The keys to clear are rebuilt from the favorites. Alert 1 leaves on 2030-05-01 like the
	// route, but it is disabled, so it is found only if disabled alerts are included.
	LocalDataStorage.clearAllFavoritesLastNotificationPrice();

	expect(LocalDataStorage.getFavoriteLastNotificationPrice(route)).toBe(0);
});

test('announces a change of login only when it is one, but every choice of currency', async () => {
	const { LocalDataStorage, subscribe, topics } = await startLoaded();
	const login = jest.fn();
	const currency = jest.fn();
	subscribe(topics.EVENTS_AUTH_DID_CHANGE, login);
	subscribe(topics.EVENTS_CURRENCY_DID_CHANGE, currency);

	// An unset flag already reads as false, so this changes nothing.
	LocalDataStorage.setIsAccountActivated(false);
	expect(login).not.toHaveBeenCalled();
	LocalDataStorage.setIsAccountActivated(true);
	LocalDataStorage.setIsAccountActivated(true);
	expect(login).toHaveBeenCalledTimes(1);

	LocalDataStorage.setUserCurrency({ currency_code: 'EUR', currency_rate: 0.9 });
	LocalDataStorage.setUserCurrency({ currency_code: 'EUR', currency_rate: 0.9 });
	expect(currency).toHaveBeenCalledTimes(2);
});

test('the session of a signed-in user never reaches the plain store', async () => {
	const { LocalDataStorage } = await startLoaded();
	LocalDataStorage.setSessionID('anonymous');
	expect((await startLoaded()).LocalDataStorage.getSessionID()).toBe('anonymous');

	// Replaces the anonymous id in memory and removes its key from the plain store. The widgets
	// still get their copy.
	LocalDataStorage.setAuthenticatedSessionID('secret');

	expect(LocalDataStorage.getSessionID()).toBe('secret');
	expect(localStorage.getItem('widget:sessionId')).toBe('secret');
	// Neither the new id nor the old anonymous one may come back from the plain store.
	expect((await startLoaded()).LocalDataStorage.getSessionID()).toBeUndefined();
});

test('an invalid session is handled at most every half hour, even after a restart', async () => {
	jest.useFakeTimers({ now: new Date('2030-01-01T12:00:00Z'), doNotFake: ['queueMicrotask'] });
	const { LocalDataStorage } = await startLoaded();
	expect(LocalDataStorage.shouldValidateSession()).toBe(true);
	LocalDataStorage.setInvalidSessionTimestamp();

	// One second short of the half hour.
	jest.setSystemTime(new Date('2030-01-01T12:29:59Z'));
	expect((await startLoaded()).LocalDataStorage.shouldValidateSession()).toBe(false);
	// After half an hour, or if the clock was ahead.
	for (const time of ['2030-01-01T12:30:00Z', '2029-01-01T12:00:00Z']) {
		// Exactly 30 minutes is enough. The date in 2029 is a year before the stored time and
		// passes because the distance counts in both directions.
		jest.setSystemTime(new Date(time));
		expect((await startLoaded()).LocalDataStorage.shouldValidateSession()).toBe(true);
	}
});

test('only the first end of the onboarding is timed', async () => {
	jest.useFakeTimers({ now: 1000 });
	const { LocalDataStorage } = await startLoaded();
	expect(LocalDataStorage.shouldShowOnboarding()).toBe(true);
	LocalDataStorage.finishOnboarding();
	jest.setSystemTime(5000);
	// Reads the stored 1000 and writes it back instead of 5000.
	LocalDataStorage.finishOnboarding();

	expect(LocalDataStorage.shouldShowOnboarding()).toBe(false);
	expect(LocalDataStorage.onboardingShownTime()).toBe(1000);
});

test('clearing removes the cache but not the language', async () => {
	const { LocalDataStorage } = await startLoaded();
	LocalDataStorage.setLanguage('pl');
	LocalDataStorage.setServerAddress('https://qa.example');
	// Written directly, as loading skips cache keys: clearing has to ask the device for its keys,
	// not the memory.
	localStorage.setItem('async:CACHE_x', 'old');

	await LocalDataStorage.clearAllData();

	expect(LocalDataStorage.getServerAddress()).toBeUndefined();
	expect(LocalDataStorage.getLanguage()).toBe('pl');
	expect(Object.keys(localStorage).filter((key) => key.startsWith('async:'))).toEqual([]);
});
