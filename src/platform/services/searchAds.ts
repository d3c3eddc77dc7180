/*
 * Journals the request in browsers and answers with a fixed attribution text.
 */
import type { SearchAds } from '../contracts/OutsideServices';
import { journal } from '../journal';

export const searchAds: SearchAds = {
	async getAttribution() {
		journal.write('searchAds', 'getAttribution');
		return 'browser-attribution';
	},
};
