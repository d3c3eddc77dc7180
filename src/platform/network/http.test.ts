/*
 * Checks the browser's transport with a mocked `fetch`. Failures must come out with one of two
 * fixed messages, whatever the browser said, and a simulated offline device must stop a request
 * before `fetch`. The device and the journal are shared state, so both are reset before each test.
 */
import { simulatedDevice } from '../browser/simulatedDevice';
import { journal } from '../journal';
import { http } from './http';

const request = { method: 'GET', headers: {} };
const reply = (text: () => Promise<string>) =>
	({
		status: 200,
		statusText: 'OK',
		url: 'https://a.b/end',
		headers: new Headers(),
		text,
	}) as Response;

beforeEach(() => {
	globalThis.fetch = jest.fn();
	simulatedDevice.reset();
	journal.clear();
});

test('has the expected message for a lost connection, even in mid-reply', async () => {
	jest.mocked(fetch).mockRejectedValueOnce(new TypeError('Failed to fetch'));
	await expect(http.send('https://a.b', request)).rejects.toThrow(/^Network request failed$/);

	// The reply begins well and only its body fails, so the error has to come from `text()`, not
	// from `send`.
	jest
		.mocked(fetch)
		.mockResolvedValueOnce(reply(() => Promise.reject(new TypeError('terminated'))));
	const begun = await http.send('https://a.b', request);
	await expect(begun.text()).rejects.toThrow(/^Network request failed$/);
});

test('has the expected message for a cancellation, regardless of its reason', async () => {
	const controller = new AbortController();
	// Rejects with a plain string, as `fetch` does with a custom abort reason. Only the signal
	// tells that this was a cancellation.
	jest.mocked(fetch).mockImplementationOnce(async () => {
		controller.abort('closed');
		throw 'closed';
	});
	await expect(
		http.send('https://a.b', { ...request, signal: controller.signal }),
	).rejects.toMatchObject({ name: 'AbortError', message: 'Aborted' });
});

test('sends nothing while the device is offline, and logs no query', async () => {
	simulatedDevice.set({ connection: 'offline' });
	await expect(http.send('https://a.b/c?session=1', request)).rejects.toThrow(
		'Network request failed',
	);
	expect(fetch).not.toHaveBeenCalled();
	// The attempt is journalled although nothing was sent, with its query shortened to "…".
	expect(journal.read('http')).toMatchObject([{ call: 'GET', args: { url: 'https://a.b/c?…' } }]);
});
