/*
 * Gives the phone's remoteConfig made-up replies through a spy on http.send, and checks which ones
 * it takes for settings.
 */
import { http } from '../network/http';
import { remoteConfig } from './remoteConfig';

const answer = (status: number, text: string) =>
	jest.spyOn(http, 'send').mockResolvedValue({
		status,
		statusText: '',
		url: '',
		headers: { get: () => null },
		text: async () => text,
	});

test('the sections may be a list or a text, and what is no setting is ignored', async () => {
	answer(200, '{"dashboard":[{"name":"stories"}],"isDarkModeEnabled":true,"note":{"by":"Ann"}}');
	// The list becomes a text with JSON, the boolean stays, and the object in note is dropped.
	expect(await remoteConfig.fetch('/settings')).toEqual({
		dashboard: '[{"name":"stories"}]',
		isDarkModeEnabled: true,
	});
	answer(200, JSON.stringify({ dashboard: '[]' }));
	expect(await remoteConfig.fetch('/settings')).toEqual({ dashboard: '[]' });
});

// The status stops the first. The page isn't JSON, and the list parses but isn't an object. The
// last has 100,008 characters, 8 more than the limit.
test.each([
	['an error page', 503, '{}'],
	['a page of a Wi-Fi network', 200, '<html>'],
	['a list', 200, '[]'],
	['an endless file', 200, `{"a":"${'b'.repeat(100_000)}"}`],
])('%s brings no settings', async (_, status, text) => {
	answer(status, text);
	await expect(remoteConfig.fetch('/settings')).rejects.toThrow();
});
