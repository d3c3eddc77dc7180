/*
 * Connects the method and path of each car request to the handler that answers it.
 */
import type { Operations } from '../Operation';
import { bookCar, showContract } from './book';
import { cancelBookedCar, showBookedCar } from './review';
import { searchCars } from './search';

export const carOperations: Operations = {
	'GET car_search.php': searchCars,
	'GET car_book.php': showContract,
	'POST car_book.php': bookCar,
	'GET car_review.php': showBookedCar,
	'DELETE car_review.php': cancelBookedCar,
};
