/*
 * Compares the text of the rating in its row and two-line layouts. Stars are pictures and add no
 * text.
 */
import { render } from '@testing-library/react';
import type { ComponentProps } from 'react';
import { UserRating } from './UserRating';

// Ratings just around a limit show that number and word agree: 8.95 is written 9.0 and is
// excellent, 8.94 is written 8.9 and is only good.
test.each<[string, ComponentProps<typeof UserRating>]>([
	['9.0 Excellent', { rating: 8.95, stars: 3.2 }],
	['8.9 Good', { rating: 8.94 }],
	['7.0 Good', { rating: 6.95 }],
	['0.0 Average', { rating: 0 }],
	['', { stars: 3 }],
	['8.0 Good (1,234)', { rating: 8, reviews: 1234, showReviewsNumber: true }],
	['8.0 Good', { rating: 8, showReviewsNumber: true }],
	['1,234 reviews8.0 Good', { rating: 8, reviews: 1234, forHotelDetails: true }],
	['', { rating: 8, stars: 3, showOnlyStars: true }],
	['1,234 reviews', { rating: 8, reviews: 1234, forHotelDetails: true, showOnlyStars: true }],
	['no reviews8.0 Good', { rating: 8, forHotelDetails: true }],
])('reads %j', (text, props) => {
	expect(render(<UserRating {...props} />).container.textContent).toBe(text);
});
