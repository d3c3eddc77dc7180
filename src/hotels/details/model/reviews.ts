import { fieldsOf, listOf, textOf } from '@/core/backend/sentValues';

/** One guest's review. Texts may contain HTML character references. */
export interface HotelReview {
	user_name?: string;
	/** A number out of 10. */
	average_rating?: string;
	/** The rating as a word. */
	average_rating_description?: string;
	good_description?: string;
	bad_description?: string;
	/** "YYYY-MM-DD" */
	creation_date?: string;
}

/** Leaves out empty reviews. PHP may send an empty text as a list. */
export const readReviews = (sent: unknown): HotelReview[] =>
	listOf(sent)
		.map(fieldsOf)
		.map((review) => ({
			user_name: textOf(review.user_name),
			average_rating: textOf(review.average_rating),
			average_rating_description: textOf(review.average_rating_description),
			good_description: textOf(review.good_description),
			bad_description: textOf(review.bad_description),
			creation_date: textOf(review.creation_date),
		}))
		.filter((review) => Object.values(review).some(Boolean));

export interface ScoreCount {
	word: string;
	count: number;
}

/** Counts the reviews per rating word, best rating first. */
export function getScoresDistribution(reviews: readonly HotelReview[]): ScoreCount[] {
	const groups = new Map<string, { score: number; count: number }>();
	for (const { average_rating, average_rating_description: word } of reviews) {
		if (!word) continue;
		const group = groups.get(word) ?? { score: scoreOf(average_rating), count: 0 };
		groups.set(word, { ...group, count: group.count + 1 });
	}
	return [...groups]
		.sort(([, one], [, other]) => one.score - other.score)
		.reverse()
		.map(([word, { count }]) => ({ word, count }));
}

const scoreOf = (rating: HotelReview['average_rating']) => Number.parseFloat(`${rating}`) || 0;
