import type { Operations } from '../Operation';
import { searchHotels, searchRegion } from './search';

export const hotelOperations: Operations = {
	'GET hotel_search.php': searchHotels,
	'GET hotel_location_search.php': searchRegion,
};
