/** One guest's review. Texts may contain HTML character references. */
export interface HotelReview {
	user_name?: string | null;
	/** Out of 10. */
	average_rating?: number | string | null;
	/** The rating as a word. */
	average_rating_description?: string | null;
	good_description?: string | null;
	bad_description?: string | null;
	/** "YYYY-MM-DD" */
	creation_date?: string | null;
}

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
