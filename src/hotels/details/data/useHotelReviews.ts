/*
 * Loads a hotel's guest reviews through React Query, cached by hotel id, and hands the nested
 * review data to the model's reader.
 */
import { useQuery } from '@tanstack/react-query';
import { acceptReply } from '@/core/backend/ApiResponse';
import { Router } from '@/core/backend/Router';
import { readReviews } from '../model/reviews';

interface Reply {
	reviews?: { results?: { review_data?: unknown } | null } | null;
}

/** Guest reviews of a hotel, in the backend's order. */
export const useHotelReviews = (hotel_id: number) =>
	useQuery({
		queryKey: ['HOTEL_REVIEWS', hotel_id],
		async queryFn({ signal }) {
			const reply = await Router.requestJSON<Reply>('HOTEL_REVIEWS', { hotel_id }, signal);
			// A null or missing level in the reply gives the reader undefined instead of throwing.
			return readReviews(acceptReply(reply).reviews?.results?.review_data);
		},
		meta: { reportAs: 'RequestType.HOTEL_REVIEWS' },
	});
