/*
 * Journals each request for a review, then shows a question in place of the store's dialog and
 * drops the answer.
 */
import type { StoreReview } from '../contracts/AppStore';
import { journal } from '../journal';
import { askPerson } from '../screen/askPerson';

export const storeReview: StoreReview = {
	async request() {
		journal.write('storeReview', 'request');
		await askPerson('Rate this app', ['★★★★★'], ['Not now', 'Rate']);
	},
};
