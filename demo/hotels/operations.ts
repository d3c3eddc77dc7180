import type { Operations } from '../Operation';
import { searchRegion } from './hotel_location_search';
import { searchHotels } from './hotel_search';

export const hotelOperations: Operations = {
	'GET hotel_search.php': searchHotels,
	'GET hotel_location_search.php': searchRegion,
};
