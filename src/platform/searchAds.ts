/*
 * Journals each request for an attribution, then answers with a fixed text.
 */
import type { SearchAds } from './contracts/SearchAds';
import { journal } from './journal';

export const searchAds: SearchAds = {
	async getAttribution() {
		journal.write('searchAds', 'getAttribution');
		return 'browser-attribution';
	},
};
