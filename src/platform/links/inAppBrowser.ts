/*
 * Shows web pages over the app in the browser, by handing their addresses to `openPage`.
 */
import { simulatedDevice } from '../browser/simulatedDevice';
import type { InAppBrowser } from '../contracts/Links';
import { journal } from '../journal';
import { openPage } from './pages';

export const inAppBrowser: InAppBrowser = {
	hasAppCookies: true,
	isAvailable: async () => !simulatedDevice.get('failing').includes('inAppBrowser'),
	async open(url, { headers }) {
		const { protocol } = new URL(url);
		// The address becomes the source of a frame, so schemes such as `javascript:` are refused.
		// A relative address already fails in `new URL`.
		if (protocol !== 'https:' && protocol !== 'http:') throw new Error('Only web pages open here.');
		journal.write('inAppBrowser', 'open', { url, headers });
		// Resolves when the page is closed or replaced.
		await openPage(url);
	},
};
