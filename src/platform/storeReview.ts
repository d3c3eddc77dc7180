/*
 * Logs the request and waits for a dialog, whose answer isn't passed on.
 */
import { askPerson } from './askPerson';
import type { StoreReview } from './contracts/AppStore';
import { journal } from './journal';

export const storeReview: StoreReview = {
	async request() {
		journal.write('storeReview', 'request');
		await askPerson('Rate this app', ['★★★★★'], ['Not now', 'Rate']);
	},
};
