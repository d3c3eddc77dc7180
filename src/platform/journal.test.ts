/*
 * Pins down what `withoutSecrets` hides and what it must leave readable. Each row holds a title, a
 * value and the form in which that value may be shown.
 */
import { withoutSecrets } from './journal';

test.each([
	[
		'a URL keeps its path only',
		'GET https://a.b/redirect.php?session=abc#top',
		'GET https://a.b/redirect.php?…#top',
	],
	['the app’s own links as well', 'tarvolin://flights/JFK?promo=1', 'tarvolin://flights/JFK?…'],
	[
		'JSON inside a text',
		'login, params: {"fcm_token":"abc","n":1}',
		'login, params: {"fcm_token":"…","n":1}',
	],
	['numbers under a secret name', '{"cardNumber":4242}', '{"cardNumber":"…"}'],
	[
		'members by their names, at any depth',
		{ a: [{ sessionId: 'abc', id: 7 }] },
		{ a: [{ sessionId: '…', id: 7 }] },
	],
	[
		'yes and no tell nothing',
		{ hasSession: true, session: null },
		{ hasSession: true, session: null },
	],
	['errors', new Error('https://a.b/?x=1 failed'), 'Error: https://a.b/?… failed'],
])('%s', (_, value, shown) => {
	// The name `value` matches no secret name, so only the content decides. Under a name such as
	// `token`, a whole text would turn into '…'.
	expect(withoutSecrets({ value })).toEqual({ value: shown });
});
