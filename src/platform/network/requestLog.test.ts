/*
 * Checks that the request log stays empty while it is off. Once on, it must hold no secret from
 * the address, headers, body or reply, while the caller still gets the full reply.
 */
import type { HttpReply } from '../contracts/Network';
import { logged, requestLog } from './requestLog';

const reply = (text: string): HttpReply => ({
	status: 200,
	statusText: 'OK',
	url: '',
	headers: new Headers(),
	text: async () => text,
});
const http = logged({
	async send(url) {
		// An address with "lost" in it plays a broken connection.
		if (url.includes('lost')) throw new Error('Network request failed');
		return reply('{"success":true,"sessionId":"abc-secret"}');
	},
});

const signIn = {
	method: 'POST',
	headers: { Accept: '*/*', Cookie: 'session=abc-secret' },
	body: 'id=a%40b.co&password=abc-secret&captcha=abc-secret&code=abc-secret&tiktok_auth_code=abc-secret',
};

test('keeps nothing until it is switched on, and never a secret', async () => {
	await http.send('https://a.b/c', signIn);
	expect(requestLog.getState().requests).toEqual([]);

	// The store is shared by the module, so the check of the silent log has to come before this.
	requestLog.setState({ isOn: true });
	const answer = await http.send('https://a.b/login.php?session=abc-secret&page=2', signIn);
	// The log receives the reply's text only when the caller reads it, so this must precede the
	// look at `requests`.
	expect(await answer.text()).toContain('abc-secret');
	const { requests } = requestLog.getState();
	expect(JSON.stringify(requests)).not.toContain('abc-secret');
	expect(requests).toMatchObject([
		{
			address: 'https://a.b/login.php',
			query: { page: '2' },
			fields: { id: 'a@b.co' },
			status: 200,
			reply: '{"success":true,"sessionId":"…"}',
		},
	]);

	await expect(http.send('https://a.b/lost', signIn)).rejects.toThrow();
	// The latest request comes first, so the failed one is at index 0.
	expect(requestLog.getState().requests[0]?.error).toContain('Network request failed');
});
