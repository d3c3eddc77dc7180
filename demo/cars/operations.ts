import type { Operations } from '../Operation';
import { searchCars } from './search';

export const carOperations: Operations = {
	'GET car_search.php': searchCars,
};
