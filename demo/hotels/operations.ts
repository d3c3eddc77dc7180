import type { Operations } from '../Operation';
import { bookDetails, hotelDetails, sellRate } from './rates';
import { hotelReviews } from './reviews';
import { searchHotels, searchRegion } from './search';

export const hotelOperations: Operations = {
	'GET hotel_search.php': searchHotels,
	'GET hotel_location_search.php': searchRegion,
	'GET hotel_detail.php': hotelDetails,
	'GET hotel_review.php': hotelReviews,
	'GET hotel_contract.php': sellRate,
	'GET hotel_book.php': bookDetails,
};
