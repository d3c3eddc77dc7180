/*
 * Covers the rendered iframe, with its sandbox and its filter for messages, and the page text that
 * `framePage` builds.
 */
import { render, screen } from '@testing-library/react';
import { framePage } from './browser/framePage';
import { WebFrame } from './WebFrame';

test('a page has no access to the app’s origin, and only its own messages are accepted', () => {
	const received: string[] = [];
	render(
		<WebFrame title="Quote" source={{ html: '<p>Hi' }} onMessage={(text) => received.push(text)} />,
	);
	const frame = screen.getByTitle<HTMLIFrameElement>('Quote');
	// Without `allow-same-origin` the page gets an origin of its own and cannot reach the app's
	// storage or document.
	expect(frame.getAttribute('sandbox')).toBe('allow-forms allow-scripts');

	// Both posts carry the same data, so only `source` can tell them apart.
	const post = (source: Window | null) =>
		window.dispatchEvent(
			new MessageEvent('message', { source, data: { kind: 'message', text: 'yes' } }),
		);
	post(window);
	expect(received).toEqual([]);
	post(frame.contentWindow);
	expect(received).toEqual(['yes']);
});

test('the bridge runs before the page’s own scripts and keeps the document valid', () => {
	const page = framePage({
		html: '<!DOCTYPE html><html lang="en"><head><script>own()</script></head></html>',
		scriptBeforeLoad: 'before("</SCRIPT>")',
		catchesLinks: false,
		isScrollable: true,
	});
	expect(page).toMatch(/^<!DOCTYPE html><html lang="en"><head><script>/);
	// To JavaScript `<\/SCRIPT>` is the same string, but in HTML it does not end the script
	// element.
	expect(page.indexOf('before("<\\/SCRIPT>")')).toBeLessThan(page.indexOf('own()'));
	expect(page.indexOf('before(')).toBeGreaterThan(0);
});
