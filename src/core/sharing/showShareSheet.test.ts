/*
 * Checks which text reaches the share sheet and that every failure still ends in a result. The
 * shortener and the sheet are both replaced by mocks, which succeed unless a test says otherwise.
 */
import { Router } from '@/core/backend/Router';
import { shareSheet } from '@/platform/links/shareSheet';
import { showShareSheet } from './showShareSheet';

const longLink = 'https://example.com/flights/JFK/LAX';
const shorten: jest.SpyInstance = jest.spyOn(Router, 'requestJSON');
const open = jest.spyOn(shareSheet, 'open');

beforeEach(() => {
	shorten.mockReset().mockResolvedValue({ url: 'https://ex.co/1' });
	open.mockReset().mockResolvedValue('shared');
});

// An empty message is still shared, with the space before the link; only an undefined one stops
// the sharing.
test.each([
	['the short link', { message: 'Hi', url: longLink }, {}, 'Hi https://ex.co/1'],
	[
		'the long link when told so',
		{ message: 'Hi', url: longLink },
		{ shorten: false },
		`Hi ${longLink}`,
	],
	['a link with an empty message', { message: '', url: longLink }, {}, ' https://ex.co/1'],
])('shares %s', async (_, content, options, message) => {
	expect(await showShareSheet(content, options)).toBe('shared');
	expect(open).toHaveBeenCalledWith({ message });
});

test('a failing shortener never stops the sharing', async () => {
	// Two ways to fail: a reply without a `url`, then a rejected request. Both must fall back to
	// the long link.
	shorten.mockResolvedValueOnce({ success: false }).mockRejectedValueOnce(new Error('Timeout'));
	await showShareSheet({ message: 'Hi', url: longLink });
	await showShareSheet({ message: 'Hi', url: longLink });
	expect(open.mock.calls).toEqual(Array(2).fill([{ message: `Hi ${longLink}` }]));
});

test('doesn’t shorten a missing link, and shares nothing without a message', async () => {
	await showShareSheet({ message: 'Hi' });
	expect(open).toHaveBeenCalledWith({ message: 'Hi' });
	// Without a message the function returns before it shortens anything, so the counts below stay
	// at one sheet and no request.
	expect(await showShareSheet({ url: longLink })).toBe('dismissed');
	expect(open).toHaveBeenCalledTimes(1);
	expect(shorten).not.toHaveBeenCalled();
});

test('a sheet that fails to open counts as dismissed', async () => {
	open.mockRejectedValue(new Error('No share service'));
	expect(await showShareSheet({ message: 'Hi' })).toBe('dismissed');
});
