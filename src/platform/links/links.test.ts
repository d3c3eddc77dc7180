/*
 * Checks where the browser's `links` send an address, and which start addresses count as links.
 */
import { links } from './links';

test('links with the app’s scheme return to it, and script links are refused', async () => {
	const opened: string[] = [];
	const stop = links.onUrl((url) => opened.push(url));
	await links.open('tarvolin://flights/JFK');
	await links.open('https://partner.example/');
	stop();
	expect(opened).toEqual(['tarvolin://flights/JFK']);
	await expect(links.open('javascript:alert(1)')).rejects.toThrow('No app opens javascript links.');
});

test('a link to an e-mail address leaves no empty tab', async () => {
	const click = jest.spyOn(HTMLAnchorElement.prototype, 'click');
	for (const url of ['mailto:help@a.example', 'https://a.example/']) await links.open(url);
	// `contexts` holds the clicked anchors. An empty `target` keeps the mail link in the current
	// tab.
	expect(click.mock.contexts.map(({ target }) => target)).toEqual(['', '_blank']);
});

// `back-ref` must not count, since its `ref` follows a hyphen instead of `?` or `&`. `&amp;promo`
// does count, because the pattern also accepts an ampersand that was escaped as HTML.
test.each([
	['/', false],
	['/?gallery', false],
	['/?platform=ios&back-ref=x', false],
	['/?ref=abc', true],
	['/?a=1&amp;promo=WINTER', true],
	['/?utm_source=mail', true],
	['/flights', true],
])('a start at %s is a start from a link: %s', async (address, isLink) => {
	history.replaceState(null, '', address);
	expect(await links.getInitialUrl()).toBe(isLink ? location.href : null);
});
