/** @jest-environment-options {"url": "https://app.tarvolin.example/flights"} */
import { render, screen } from '@testing-library/react';
import { framePage } from './framePage';
import { WebFrame } from './WebFrame';

// Without `allow-same-origin` the frame gets an opaque origin. Messages are matched by their
// sending window, so one from the app's own window is dropped.
test('a page has no access to the app’s origin, and only its own messages are accepted', () => {
	const received: string[] = [];
	render(
		<WebFrame title="Quote" source={{ html: '<p>Hi' }} onMessage={(text) => received.push(text)} />,
	);
	const frame = screen.getByTitle<HTMLIFrameElement>('Quote');
	expect(frame.getAttribute('sandbox')).toBe('allow-forms allow-scripts');

	const post = (source: Window | null) =>
		window.dispatchEvent(
			new MessageEvent('message', { source, data: { kind: 'message', text: 'yes' } }),
		);
	post(window);
	expect(received).toEqual([]);
	post(frame.contentWindow);
	expect(received).toEqual(['yes']);
});

// Sites are compared by the last two names of the host, here "tarvolin.example". Port, final dot,
// capitals and a user name before the @ don't make another site. A relative path belongs to the
// app, and addresses without an http or https scheme never keep their origin.
test.each([
	['https://secure.bank.example/check?job=7', true],
	['https://bank.example', true],
	['/demo/bank/7', false],
	['https://app.tarvolin.example:8443/', false],
	['https://app.tarvolin.example./', false],
	['https://bank.example@tarvolin.example/', false],
	['http://other.TARVOLIN.example/', false],
	['https://', false],
	['about:blank', false],
	['data:text/html,<p>Hi', false],
	['blob:https://bank.example/1', false],
])('the page at %s keeps its own origin: %s', (url, isKept) => {
	render(<WebFrame title="Verification" source={{ url }} />);
	const rules = screen.getByTitle('Verification').getAttribute('sandbox');
	expect(rules).toBe(`allow-forms allow-scripts${isKept ? ' allow-same-origin' : ''}`);
});

test.each([
	['an untouched page, right after a tap on the app', { isActive: false }, false],
	['a page that keeps its touches secret', null, false],
	['a touched page', { isActive: true }, true],
	['any page, where browsers only know of taps anywhere', undefined, true],
])('a message of %s', (_, userActivation, isTouched) => {
	// The navigator reports a tap in each row, so a false result can only come from the event's
	// own `userActivation`.
	Object.assign(navigator, { userActivation: { isActive: true } });
	const onMessage = jest.fn();
	render(<WebFrame title="Quote" source={{ html: '<p>Hi' }} onMessage={onMessage} />);
	const { contentWindow: source } = screen.getByTitle<HTMLIFrameElement>('Quote');
	const data = { kind: 'message', text: 'yes' };
	const message = new MessageEvent('message', { source, data });
	// In the last row the property is left out altogether, since null would mean that the page
	// keeps its touches secret.
	window.dispatchEvent(Object.assign(message, userActivation !== undefined && { userActivation }));
	expect(onMessage).toHaveBeenCalledWith('yes', isTouched);
	// The tests of a file share one navigator.
	Reflect.deleteProperty(navigator, 'userActivation');
});

test('the bridge runs before the page’s own scripts and keeps the document valid', () => {
	const page = framePage({
		html: '<!DOCTYPE html><html lang="en"><head><script>own()</script></head></html>',
		scriptBeforeLoad: 'before("</SCRIPT>")',
		catchesLinks: false,
		isScrollable: true,
	});
	// The doctype has to stay first, or browsers would lay out the page in quirks mode.
	expect(page).toMatch(/^<!DOCTYPE html><html lang="en"><head><script>/);
	// An unescaped closing tag would end the script element in the middle of the string.
	expect(page.indexOf('before("<\\/SCRIPT>")')).toBeLessThan(page.indexOf('own()'));
	// A missing script has the index -1, which the comparison with own() can't rule out.
	expect(page.indexOf('before(')).toBeGreaterThan(0);
});
