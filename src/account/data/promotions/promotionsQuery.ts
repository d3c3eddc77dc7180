/*
 * Turns an unsuccessful answer into a thrown error, because a query fails only if its function
 * throws or rejects.
 */
import { queryOptions } from '@tanstack/react-query';
import { FakePromotionsRepository } from './FakePromotionsRepository';

export const promotionsQuery = queryOptions({
	queryKey: ['promotions'],
	queryFn: async () => {
		const answer = await FakePromotionsRepository.fetchAllCodes();
		if (!answer.success) throw new Error('The promotions did not come');
		return answer.results;
	},
});
