/*
 * Drives User against scripted backend replies and a simulated device, then checks what was
 * stored, sent and reported. Requests are read from the spy on the router, calls to platform
 * services from the journal. Several tests hold a reply back, change the session, record or
 * currency meanwhile, and release it to see that the late reply changes nothing. Storage and spies
 * are shared by the tests, so the state is reset before each one. Work that User starts without
 * returning its promise needs a settle before the check.
 */
import { Router } from '@/core/backend/Router';
import { LocalDataStorage } from '@/core/storage/LocalDataStorage';
import { restoreSessionFromSecureStore } from '@/core/storage/secureSession';
import { simulatedDevice } from '@/platform/browser/simulatedDevice';
import { journal } from '@/platform/journal';
import { User } from './User';

const requestJSON = jest.spyOn(Router, 'requestJSON');

/** Mocks the replies of the given operations; all others succeed. */
function answer(replies: Record<string, object | Promise<object>>) {
	// Being async, the mock also waits for a reply that is a promise, so a test can hold it back.
	// A later call of answer affects new requests only; those already under way keep their
	// promise.
	requestJSON.mockImplementation(async (type) => replies[type] ?? { success: true });
}

/**
 * Each entry is a call's full argument list, with the type first and the data second.
 */
const sent = (type: string) => requestJSON.mock.calls.filter(([called]) => called === type);
/**
 * The cast changes only the type, so console.warn must already be a mock here.
 */
const forgetWarnings = () => jest.mocked(console.warn).mockClear();
/**
 * A timer fires after the promise callbacks already queued, which lets work that nobody awaits
 * move on. It needs real timers.
 */
const settle = () => new Promise((resolve) => setTimeout(resolve));

/**
 * The write to the secure store isn't awaited here, so tests that read this store settle first.
 */
function signIn(id = 'signed-in') {
	User.setAuthenticatedSessionID(id);
	User.makeAccountActive();
}

beforeEach(async () => {
	simulatedDevice.reset();
	// Replaces the previous test's replies before the logout, which could otherwise meet one that
	// fails or never comes.
	answer({});
	User.logout();
	await LocalDataStorage.clearAllData();
	// The spy and the journal are cleared last, since the logout above leaves entries too: it
	// deletes the push token, which a later test counts.
	requestJSON.mockClear();
	journal.clear();
});

describe('session', () => {
	test('an anonymous session is kept, a signed-in one only in the secure store', async () => {
		answer({ AUTH_PSEUDO_LOGIN: { success: true, sessionId: 'anonymous' } });
		await User.pseudoLogin();
		expect(User.getSessionID()).toBe('anonymous');
		expect(User.isLoggedIn()).toBe(false);
		expect(await restoreSessionFromSecureStore()).toBeNull();

		signIn();
		await settle();
		expect(User.isLoggedIn()).toBe(true);
		expect(await restoreSessionFromSecureStore()).toBe('signed-in');
	});

	test('an anonymous login doesn’t remove the session from the secure store', async () => {
		signIn();
		await settle();
		await User.pseudoLogin();
		await settle();
		expect(await restoreSessionFromSecureStore()).toBe('signed-in');
	});

	test('a slow anonymous login does not replace the session of a sign-in', async () => {
		// The placeholder only gives the variable its type. The Promise constructor runs its
		// callback at once, so `reply` is the real resolver as soon as answer has been called.
		let reply = (_: object) => {};
		answer({ AUTH_PSEUDO_LOGIN: new Promise<object>((resolve) => (reply = resolve)) });
		const login = User.pseudoLogin();
		signIn();
		reply({ success: true, sessionId: 'anonymous' });
		// Waits until the late reply has been handled; checking earlier would pass even if it
		// replaced the session afterwards.
		await login;

		expect(User.getSessionID()).toBe('signed-in');
	});

	test('logout removes all user data from the device', async () => {
		answer({
			USER_INFO: { success: true, user: { user_id: 7, activated: true, currency_code: 'EUR' } },
			GENERAL_CURRENCY: { rate: 0.9 },
		});
		signIn();
		await User.fetchUserInfo();
		await settle();
		// Makes sure that there is a currency to remove; otherwise the USD expected after the
		// logout would prove nothing.
		expect(User.getCurrency()).toEqual({ currency_code: 'EUR', currency_rate: 0.9 });
		LocalDataStorage.setBrazeUserID('engaged');
		LocalDataStorage.setHomeAirport({ title: 'JFK', subtitle: '', image: null, _slug: 'JFK' });

		User.logout();
		await settle();

		expect(User.isLoggedIn()).toBe(false);
		expect(User.getSessionID()).toBeUndefined();
		expect(User.getPreferences()).toBeNull();
		expect(User.getCurrencyCode()).toBe('USD');
		expect(LocalDataStorage.getBrazeUserID()).toBeUndefined();
		expect(LocalDataStorage.getHomeAirport()).toBeUndefined();
		expect(await restoreSessionFromSecureStore()).toBeNull();
		// Signing in may have reported an ID before, so only the last entry counts. The services
		// differ in what clears the user: null here, an empty text for the crash reporter.
		expect(journal.read('analytics', 'setUserId').at(-1)?.args).toEqual({ id: null });
		expect(journal.read('crashReporter', 'setUserId').at(-1)?.args).toEqual({ id: '' });
		expect(journal.read('socialSdk', 'setUserData').at(-1)?.args).toEqual({ email: null });
		expect(journal.read('pushMessaging', 'deleteToken')).toHaveLength(1);
	});
});

describe('user record', () => {
	test('an anonymous user is not logged in, and the activation stays as it was', async () => {
		signIn();
		// A pseudo record ends the logged-in state but says nothing about activation, so the true
		// set by signIn remains.
		answer({ USER_INFO: { success: true, user: { pseudo: true } } });
		await User.fetchUserInfo();
		expect([User.isLoggedIn(), User.isActivated()]).toEqual([false, true]);

		answer({ USER_INFO: { success: true, user: { activated: true } } });
		await User.fetchUserInfo();
		expect(User.isLoggedIn()).toBe(true);
	});

	test('the user record of an ended session is ignored', async () => {
		signIn();
		answer({ USER_INFO: { success: true, user: { user_id: 7, activated: true } } });
		const reading = User.fetchUserInfo();
		// The session ends between request and reply, so the record belongs to nobody who is still
		// signed in.
		User.logout();
		await reading;

		expect(User.getPreferences()).toBeNull();
		expect(User.isLoggedIn()).toBe(false);
	});

	test('a late reply doesn’t replace a newer user record', async () => {
		let reply = (_: object) => {};
		answer({ USER_INFO: new Promise<object>((resolve) => (reply = resolve)) });
		const late = User.fetchUserInfo();
		// The first request still waits for its own promise; only the second gets "Ann". Both
		// belong to the same session, so a check of the session alone wouldn't drop the late
		// "Anne".
		answer({ USER_INFO: { success: true, user: { first_name: 'Ann' } } });
		await User.fetchUserInfo();
		reply({ success: true, user: { first_name: 'Anne' } });
		await late;
		expect(User.getRealname()).toBe('Ann');
	});

	test('a private address is given only on request', () => {
		LocalDataStorage.setUserPreferences({ email: 'a@b.example', is_private_email: true });
		expect([User.getEmail(), User.getEmail(true)]).toEqual([undefined, 'a@b.example']);
		// This replaces the whole record. Without a first name the joined text is " Doe", which is
		// trimmed to "Doe".
		LocalDataStorage.setUserPreferences({ last_name: 'Doe' });
		expect(User.getRealname()).toBe('Doe');
	});

	test('the home airport is looked up once', async () => {
		const airport = { title: 'New York', subtitle: '', image: null, code: 'JFK', _slug: 'JFK' };
		const search = jest.fn(async () => [airport]);
		LocalDataStorage.setUserPreferences({ airport: 'JFK' });

		// The record holds just the code, so the first call needs the search; the second must do
		// without it.
		expect(await User.getHomeAirport(search)).toEqual(airport);
		expect(await User.getHomeAirport(search)).toEqual(airport);
		expect(search).toHaveBeenCalledTimes(1);
	});
});

test('the last chosen currency wins, even if an earlier rate arrives later', async () => {
	let reply = (_: object) => {};
	answer({ GENERAL_CURRENCY: new Promise<object>((resolve) => (reply = resolve)) });
	const slow = User.setCurrency('EUR');
	// With the rate 4 passed in, no request is needed. Asking for one would wait for the same held
	// reply, and this line would never finish.
	await User.setCurrency('PLN', 4);
	reply({ rate: 0.9 });
	await slow;

	expect(User.getCurrency()).toEqual({ currency_code: 'PLN', currency_rate: 4 });
});

test('a currency chosen while the user record is loading stays', async () => {
	let reply = (_: object) => {};
	answer({ USER_INFO: new Promise<object>((resolve) => (reply = resolve)) });
	const loading = User.fetchUserInfo();
	User.setCurrency('GBP', 0.8);
	reply({ success: true, user: { pseudo: true, currency_code: 'USD' } });
	await loading;
	// No rate was requested: GBP came with its own, and the USD of the record was passed over.
	expect(sent('GENERAL_CURRENCY')).toEqual([]);
	expect(User.getCurrencyCode()).toBe('GBP');
});

test('a currency chosen without a connection is sent later, but never for the next user', async () => {
	const chooseOffline = async () => {
		answer({ USER_UPDATE_CURRENCY: Promise.reject(new Error('Network request failed')) });
		User.setCurrency('EUR', 0.9);
		// Completes although the request fails; the choice stays on the device as not yet sent.
		await User.updateCurrency('EUR');
		forgetWarnings();
		answer({
			USER_INFO: { success: true, user: { activated: true, currency_code: 'GBP' } },
			GENERAL_CURRENCY: { rate: 0.8 },
		});
		// Forgets the failed attempt, so that later checks see only what is sent once the
		// connection is back.
		requestJSON.mockClear();
	};
	signIn();
	await chooseOffline();
	await User.fetchUserInfo();
	await settle();
	// The record says GBP, but the unsent EUR takes precedence and is sent exactly once.
	expect(sent('USER_UPDATE_CURRENCY')).toEqual([[expect.anything(), { currency_code: 'EUR' }]]);
	expect(User.getCurrencyCode()).toBe('EUR');

	// The first choice has been delivered by now, so a new unsent one is needed to show that the
	// logout discards it.
	await chooseOffline();
	User.logout();
	signIn('next');
	await User.fetchUserInfo();
	await settle();
	expect(sent('USER_UPDATE_CURRENCY')).toEqual([]);
	expect(User.getCurrencyCode()).toBe('GBP');
});

test('the question about notifications doesn’t follow its own answer', () => {
	jest.useFakeTimers();
	LocalDataStorage.setBrazeUserID('engaged');
	// Two rounds, each with a second of fake time for delayed work, must lead to one permission
	// request, not two.
	for (let returns = 0; returns < 2; returns++) {
		User.updateBrazeID();
		jest.advanceTimersByTime(1000);
	}
	expect(journal.read('pushMessaging', 'requestPermission')).toHaveLength(1);
});

describe('device facts', () => {
	beforeEach(() => {
		simulatedDevice.set({ locationPermission: 'blocked', pushPermission: 'authorized' });
		signIn();
	});

	test('contain what is known and leave out the rest', async () => {
		await User.updateUserInfo();

		// If nothing was sent, the empty list leaves `facts` undefined and the expectation below
		// fails.
		const [, facts] = sent('USER_UPDATE_INFO')[0] ?? [];
		expect(facts).toMatchObject({ platform: 'android', push_enabled: 1, location_enabled: 0 });
		// A blocked location gives no position, and a tracking status other than granted or
		// blocked counts as no answer.
		expect(facts).toMatchObject({ latitude: undefined, advertiser_tracking_enabled: undefined });
	});

	// After "Timeout" the time of the upload stands, so the second call falls within the pause of
	// 10,000 ms and sends nothing: 1 in all. "Refused" sets that time back to 0, so the second
	// call sends again: 2.
	test.each([
		['Timeout', 1],
		['Refused', 2],
	])('after "%s" the next call sends %i in all', async (message, count) => {
		answer({ USER_UPDATE_INFO: { success: false, message } });
		await User.updateUserInfo();
		await User.updateUserInfoIfNeeded();

		expect(sent('USER_UPDATE_INFO')).toHaveLength(count);
		forgetWarnings();
	});
});

describe('rewards balance', () => {
	const balance = { available_balance: 5, locked_balance: 1, total_payout: 0, credit_spent: 0 };

	test('callers share a request, which continues when the first caller cancels', async () => {
		signIn();
		answer({ REWARDS_BALANCE: { success: true, ...balance } });
		const first = new AbortController();
		const closed = User.getRewardsSummary({ signal: first.signal });
		const open = User.getRewardsSummary();
		// The second caller has already joined, so cancelling ends only the first one's wait and
		// not the request.
		first.abort();

		await expect(closed).rejects.toThrow('Aborted');
		await expect(open).resolves.toEqual(balance);
		expect(sent('REWARDS_BALANCE')).toHaveLength(1);
	});

	test('a cancelled request isn’t shared; a failed refresh returns the last balance', async () => {
		signIn();
		// This reply never comes, so only the cancellation can end the wait. If the next caller
		// joined this request, it would hang.
		answer({ REWARDS_BALANCE: new Promise<object>(() => {}) });
		const first = new AbortController();
		const closed = User.getRewardsSummary({ signal: first.signal });
		first.abort();
		await expect(closed).rejects.toThrow('Aborted');

		answer({ REWARDS_BALANCE: { success: true, ...balance } });
		await expect(User.getRewardsSummary()).resolves.toEqual(balance);
		answer({ REWARDS_BALANCE: { success: false, duration: 3 } });
		// forceRefresh asks the backend although a balance is kept; after the failure the kept one
		// is returned instead of an error.
		await expect(User.getRewardsSummary({ forceRefresh: true })).resolves.toEqual(balance);
		forgetWarnings();
	});

	test('sums without a value are 0', async () => {
		signIn();
		// The text "5.00" becomes 5, while the null and the absent credit_spent become 0, which
		// gives exactly `balance`.
		answer({
			REWARDS_BALANCE: { available_balance: '5.00', locked_balance: 1, total_payout: null },
		});
		await expect(User.getRewardsSummary()).resolves.toEqual(balance);
	});

	test('is not available after the logout', async () => {
		signIn();
		let reply = (_: object) => {};
		answer({ REWARDS_BALANCE: new Promise<object>((resolve) => (reply = resolve)) });
		const waiting = User.getRewardsSummary();
		User.logout();
		reply({ success: true, ...balance });

		await expect(waiting).resolves.toBeUndefined();
		await expect(User.getRewardsSummary()).resolves.toBeUndefined();
		signIn('next');
		// An amount of 0 tells the next user's balance from the 5 of the previous one.
		answer({ REWARDS_BALANCE: { success: true, ...balance, available_balance: 0 } });
		await expect(User.getRewardsSummary()).resolves.toMatchObject({ available_balance: 0 });
	});
});
