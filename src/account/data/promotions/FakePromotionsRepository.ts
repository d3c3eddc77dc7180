/*
 * Keeps a list of promotions in memory and answers as a backend would. The list starts with two
 * samples and grows with each applied code, until a user leaves for a reason other than an expired
 * session.
 */
import { subscribe } from '@/core/bus/bus';
import { EVENTS_USER_DID_LEAVE } from '@/core/constants/topics';
import type { Promotion } from '../../model/promotions/Promotion';
import type { PromotionsRepository } from '../../model/promotions/PromotionsRepository';

const subtitle = 'Best deals on hotel. The discount comes off the total of your next stay.';
const date = '2023-08-05';
const tenPercentOff: Promotion = {
	title: '10% off of Tarvolin Rates',
	subtitle,
	date,
	code: 'KR27P9M',
};
const fivePercentOff: Promotion = {
	title: '5% off of Tarvolin Rates',
	subtitle,
	date,
	code: 'WQZU35',
};

const samples: readonly Promotion[] = [tenPercentOff, fivePercentOff];

let promotions = samples;
subscribe(EVENTS_USER_DID_LEAVE, ({ reason }) => {
	// After an expired session the added codes stay.
	if (reason !== 'expired') promotions = samples;
});

/** Sample promotions until the backend supports them. Added codes are gone after a restart. */
export const FakePromotionsRepository: PromotionsRepository = {
	fetchAllCodes: async () => ({ success: true, results: promotions }),
	async applyCode(code) {
		// The discount grows with the list: with the two samples it is 10 + 2 * 2 = 14%, with the
		// next code 16%.
		const title = `Get ${10 + 2 * promotions.length}% off with ${code}`;
		// Builds a new array, so `samples` stays unchanged for the reset.
		promotions = [...promotions, { code, title }].map((promotion) =>
			promotion.code === code ? { ...promotion, claimed: true } : promotion,
		);
		return { success: true, code: { ...tenPercentOff, code, claimed: true } };
	},
	getSelectedPromoCode: () => fivePercentOff.code,
	setSelectedPromoCode() {},
};
