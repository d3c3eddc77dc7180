/*
 * Ties each hotel request, written as HTTP method, a space and file name, to the function that
 * answers it. The server merges this table with those of the other subjects into one map, where a
 * key that occurs twice is answered by the later table.
 */
import type { Operations } from '../Operation';
import { bookRoom, checkPromoCode, forgetRoomPayment, prepareRoomPayment } from './booking';
import { bookDetails, hotelDetails, sellRate } from './rates';
import { cancelReservation, showReservation } from './reservations';
import { hotelReviews } from './reviews';
import { searchHotels, searchRegion } from './search';

export const hotelOperations: Operations = {
	'GET hotel_search.php': searchHotels,
	'GET hotel_location_search.php': searchRegion,
	'GET hotel_detail.php': hotelDetails,
	'GET hotel_review.php': hotelReviews,
	'GET hotel_contract.php': sellRate,
	'GET hotel_book.php': bookDetails,
	'GET hotel_validate_promo_code.php': checkPromoCode,
	'POST hotel_book_intent.php': prepareRoomPayment,
	'DELETE hotel_book_intent.php': forgetRoomPayment,
	'POST hotel_book.php': bookRoom,
	'GET hotel_reservation.php': showReservation,
	'DELETE hotel_reservation.php': cancelReservation,
};
