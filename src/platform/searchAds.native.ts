import type { SearchAds } from './contracts/OutsideServices';

/** Bound to no service yet: the maker's attribution record belongs here. */
export const searchAds: SearchAds = {
	async getAttribution() {
		throw new Error('No search-ads attribution is bound to this build.');
	},
};
