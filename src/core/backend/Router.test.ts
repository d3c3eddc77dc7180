/*
 * Runs the real request code against a fake `http.send`, so the tests see what would go out and
 * decide what comes back. `reply` builds a finished answer, `hang` one that never arrives, and
 * `sent` reads the latest request. The groups cover addresses and headers, the reading of replies
 * and errors, time limits and retries under a fake clock, and the check that replaces an ended
 * session. Mocks and storage are shared between tests, so the `beforeEach` hooks must restore
 * them.
 */
import { buildSettings } from '@/core/constants/buildSettings';
import { reportError } from '@/core/errors';
import { LocalDataStorage } from '@/core/storage/LocalDataStorage';
import { SyncStorage } from '@/core/storage/SyncStorage';
import type { HttpReply, HttpRequest } from '@/platform/contracts/Network';
import { http } from '@/platform/network/http';
import { getErrorStatus, TarvolinInternalError } from './backendErrors';
import { Router } from './Router';

jest.mock('@/core/errors');
// The factory puts `send` alone in the module, so no test reaches a network.
jest.mock('@/platform/network/http', () => ({ http: { send: jest.fn() } }));

const send = jest.mocked(http.send);

/**
 * The default address has a query with a session, so that a test can prove that reports drop it.
 */
const reply = (
	body: string,
	status = 200,
	url = 'http://localhost/end?session=secret',
): HttpReply => ({
	status,
	statusText: '',
	url,
	headers: new Headers(),
	text: async () => body,
});

/** Never answers, and rejects like the platform when it is cancelled. */
const hang = (_: string, { signal }: HttpRequest) =>
	new Promise<HttpReply>((_resolve, reject) => {
		// Rejects on abort alone: without a time limit or a cancelling caller the promise stays
		// pending.
		signal?.addEventListener('abort', () => reject(new Error('Aborted')));
	});

/**
 * Flattens address and options into one object for `toMatchObject`. If nothing was sent, `url` is
 * undefined and the comparison fails instead of throwing here.
 */
const sent = () => {
	const [url, request] = send.mock.lastCall ?? [];
	return { url, ...request };
};

beforeEach(() => {
	// `mockReset` also drops answers queued with `mockRejectedValueOnce`, which would otherwise
	// leak into the next test.
	send.mockReset().mockResolvedValue(reply(''));
	jest.mocked(reportError).mockClear();
	LocalDataStorage.setServerAddress();
});

describe('what is sent', () => {
	test('a GET carries its data in the address, other methods in the body', async () => {
		await Router.request('FLIGHT_SEARCH', { from: 'New York' });
		expect(sent()).toMatchObject({
			url: 'http://localhost/api/search.php?from=New%20York',
			method: 'GET',
			body: undefined,
		});

		// The second argument becomes the form body and the fourth the query, so a DELETE can have
		// both.
		await Router.request('FAVORITES_DELETE', { id: 7 }, undefined, { source: 'list' });
		expect(sent()).toMatchObject({
			url: 'http://localhost/api/price_alert.php?source=list',
			method: 'DELETE',
			headers: {
				'Content-Type': 'application/x-www-form-urlencoded',
				'User-Agent': expect.stringMatching(/^Tarvolin-Android\/\d+\.\d+\.\d+ \(14\)$/),
				'Accept-Language': 'en',
			},
			body: 'id=7',
		});
	});

	// Three cases: a subdomain of the web domain needs no `Host`, a foreign backend gets the
	// virtual host, and `requestURL` to another service doesn't, even while that foreign backend
	// is set.
	test('only a server outside the web domain gets the site’s host name', async () => {
		jest.replaceProperty(buildSettings, 'webDomain', 'travel.example');
		jest.replaceProperty(buildSettings, 'virtualHost', 'www.travel.example');

		LocalDataStorage.setServerAddress('https://qa.travel.example');
		await Router.request('USER_BOOKINGS');
		expect(sent().headers).not.toHaveProperty('Host');

		LocalDataStorage.setServerAddress('https://elsewhere.example');
		await Router.request('USER_BOOKINGS');
		expect(sent().headers).toHaveProperty('Host', 'www.travel.example');
		await Router.requestURL('https://places.example/search');
		expect(sent().headers).not.toHaveProperty('Host');
	});

	test('a campaign ping cannot add parameters of its own', async () => {
		Router.requestMainWebsite({ utm_campaign: 'x&y=1#z' });
		// The ping isn't awaited, so one turn of the timer queue lets it reach `send` first.
		await new Promise((resolve) => setTimeout(resolve));
		expect(sent().url).toBe('http://localhost/?utm_campaign=x%26y%3D1%23z');
	});
});

describe('what comes back', () => {
	test('an empty body becomes an empty record, and any other type fails', async () => {
		await expect(Router.requestJSON('USER_BOOKINGS')).resolves.toEqual({});
		// "null" and "5" are valid JSON, so parsing alone would let them through; the check for a
		// record has to reject them.
		for (const body of ['<html>', 'null', '5']) {
			send.mockResolvedValue(reply(body));
			// The error must not quote the body, which may hold private data.
			await expect(Router.requestJSON('USER_BOOKINGS')).rejects.toThrow(
				/^The reply is not a JSON record$/,
			);
		}
	});

	// An object as `message` is dropped, whereas the number 7 as `reason` is turned into the text
	// "7".
	test('a message that is no text counts as missing', async () => {
		send.mockResolvedValue(reply('{"message":{"email":["taken"]},"reason":7}'));
		await expect(Router.requestJSON('USER_UPDATE_PROFILE')).resolves.toEqual({ reason: '7' });
	});

	// Each row has the same fallback, "Not saved.", yet only the error without a message shows it.
	// Lost connections get the offline text, and technical errors a general one that hides their
	// message.
	test.each([
		['a refusal in its own words', new Error('The fare is gone.'), 'The fare is gone.'],
		['a failure without words by the fallback', new Error(), 'Not saved.'],
		['a lost connection', new Error('Network request failed'), /offline/],
		['a silent server', new Error('Timeout'), /offline/],
		['a reply that is no JSON', new SyntaxError('The reply is …'), /^Something went wrong/],
		['half a record', new TypeError('reading "price"'), /^Something went wrong/],
		[
			'the last of many attempts',
			new TarvolinInternalError(reply('', 500), 'giving up'),
			/^Something went wrong/,
		],
	])('popups tell of %s', (_, error, text) => {
		expect(Router.printableErrorMessage(error, 'Not saved.')).toMatch(text);
	});

	test('a refused request is reported without its query and shown in plain words', async () => {
		send.mockResolvedValue(reply('', 404));
		// Turns the rejection into a value, because three checks look at the same error.
		const error = await Router.requestJSON('USER_BOOKINGS').catch((reason: unknown) => reason);

		expect(getErrorStatus(error)).toBe(404);
		expect(Router.printableErrorMessage(error)).toMatch(/^Something went wrong/);
		expect(reportError).toHaveBeenCalledWith(
			'[USER_BOOKINGS] Request error: {"status":404,"statusText":"","url":"http://localhost/end"}',
		);
	});

	// From 500 up `checkStatus` logs to the console instead of calling `reportError`, but the
	// caller still gets an error.
	test("a server's own failure is not reported", async () => {
		const log = jest.spyOn(console, 'log').mockImplementation();
		send.mockResolvedValue(reply('', 503));

		await expect(Router.request('USER_BOOKINGS')).rejects.toThrow('TVL Request Error: ');
		expect(reportError).not.toHaveBeenCalled();
		expect(log).toHaveBeenCalledWith(expect.stringContaining('503'));
	});

	// Both statuses must give exactly "Timeout", since `printableErrorMessage` compares the whole
	// text to choose the offline message.
	test.each([408, 504])('status %i counts as no connection', async (status) => {
		send.mockResolvedValue(reply('', status));
		await expect(Router.request('USER_BOOKINGS')).rejects.toThrow(/^Timeout$/);
	});
});

describe('time', () => {
	beforeEach(() => {
		jest.useFakeTimers();
		// A constant random value keeps the times below repeatable.
		jest.spyOn(Math, 'random').mockReturnValue(0);
	});

	test('a request that takes too long is cancelled', async () => {
		send.mockImplementation(hang);
		// The expectation is attached before the clock moves; otherwise the rejection would come
		// while nobody handles it and could fail the run.
		const outcome = expect(Router.request('FLIGHT_BOOK_WITH_TARVOLIN')).rejects.toThrow(
			/^Timeout$/,
		);
		// Tests the limit from both sides: still open after 59,999 ms, aborted at 60,000.
		await jest.advanceTimersByTimeAsync(59_999);
		expect(sent().signal?.aborted).toBe(false);
		await jest.advanceTimersByTimeAsync(1);
		await outcome;
		expect(sent().signal?.aborted).toBe(true);
	});

	test('an operation with retries is sent six times, at growing intervals', async () => {
		// Each attempt sets the system clock back an hour. `performance.now` doesn't follow that
		// change, so the measured times stay true, and retries that trusted `Date.now` would show
		// up here.
		const startedAt = performance.now();
		const times: number[] = [];
		send.mockImplementation(async () => {
			times.push(performance.now() - startedAt);
			// The phone corrects its clock.
			jest.setSystemTime(Date.now() - 3_600_000);
			return reply('', 500);
		});
		const request = Router.request('USER_UPDATE_REFERRER').catch((reason: unknown) => reason);
		await jest.runAllTimersAsync();

		const error = await request;
		// The pauses double: 400, 800, 1600, 3200 and 6400 ms, which add up to 12,400.
		expect(times).toEqual([0, 400, 1200, 2800, 6000, 12400]);
		expect(getErrorStatus(error)).toBe(500);
		// The text counts all six attempts, the first one included.
		expect(String(error)).toContain('after 6 retries, giving up.');
	});

	test('retries end with the first success, a cancellation, or "Timeout"', async () => {
		// Only the first attempt fails; the second gets the empty 200 reply from the outer
		// `beforeEach`.
		send.mockRejectedValueOnce(new Error('Network request failed'));
		const success = Router.request('USER_UPDATE_ATT');
		await jest.runAllTimersAsync();
		expect((await success).status).toBe(200);
		expect(send).toHaveBeenCalledTimes(2);

		send.mockReset().mockImplementation(hang);
		const closed = new AbortController();
		const cancelled = expect(Router.request('USER_UPDATE_ATT', {}, closed.signal)).rejects.toThrow(
			'Aborted',
		);
		await jest.advanceTimersByTimeAsync(10);
		closed.abort();
		await cancelled;
		// One call proves that a cancelled request isn't tried again.
		expect(send).toHaveBeenCalledTimes(1);

		// With 504 each time, the final error is still the plain "Timeout", not the "giving up"
		// text, so popups can say offline.
		send.mockReset().mockResolvedValue(reply('', 504));
		const late = expect(Router.request('USER_UPDATE_ATT')).rejects.toThrow(/^Timeout$/);
		await jest.runAllTimersAsync();
		await late;
	});
});

describe('the session check', () => {
	const user = {
		isLoggedIn: jest.fn(() => false),
		logout: jest.fn(),
		pseudoLogin: jest.fn(async () => {}),
	};
	const openSignIn = jest.fn();
	const readUser = () => Router.requestJSON('USER_INFO', undefined, undefined, { openSignIn });

	beforeEach(() => {
		// Clears the recorded calls but keeps the implementations, so `isLoggedIn` still returns
		// false. The outer hook has already run, so the reply set below replaces its empty one.
		jest.clearAllMocks();
		// A value stored by one test would otherwise carry over into the next.
		SyncStorage.remove('INVALID_SESSION_ID');
		Router.setUser(user);
		send.mockResolvedValue(
			reply('{"success":false,"message":"sessionId is required but it doesn\'t exist."}'),
		);
	});

	test('replaces an ended session, then lets the user sign in, once in half an hour', async () => {
		// The refusal resolves: `requestJSON` hands it back as a record instead of throwing.
		await expect(readUser()).resolves.toMatchObject({ success: false });
		// The second read gets the same refusal, yet each count below stays at one.
		await readUser();
		expect(user.logout).toHaveBeenCalledTimes(1);
		expect(user.pseudoLogin).toHaveBeenCalledTimes(1);
		expect(openSignIn).toHaveBeenCalledTimes(1);
		expect(reportError).not.toHaveBeenCalled();
	});

	test('keeps a session that was opened while the request ran', async () => {
		// Deliberately not awaited: the session has to change after the request starts and before
		// its reply is handled.
		const reading = readUser();
		LocalDataStorage.setAuthenticatedSessionID('signed-in');
		await reading;
		expect(user.logout).not.toHaveBeenCalled();
	});

	test('reports any other refusal and leaves other operations alone', async () => {
		send.mockResolvedValue(reply('{"success":false,"message":"busy"}'));
		// The same refusal is sent to both operations, so the differing outcome comes from the
		// operation alone. For `USER_INFO` even "busy" ends the session, and unlike the missing
		// session it is also reported.
		await Router.requestJSON('USER_UPDATE_INFO');
		expect(user.logout).not.toHaveBeenCalled();
		await readUser();
		expect(user.logout).toHaveBeenCalled();
		expect(reportError).toHaveBeenCalledWith(expect.stringContaining('busy'));
	});
});
