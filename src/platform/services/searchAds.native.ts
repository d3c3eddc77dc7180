import type { SearchAds } from '../contracts/OutsideServices';

/** No service is connected yet. Return the system's attribution record here. */
export const searchAds: SearchAds = {
	async getAttribution() {
		throw new Error('No search-ads attribution is bound to this build.');
	},
};
