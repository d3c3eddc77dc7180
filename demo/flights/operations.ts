import type { Operations } from '../Operation';
import { searchAnywhere } from './anywhere';
import { book, findSellers } from './booking';
import { checkoutDetails } from './checkout';
import { predictPrice, priceHistory, pricesAroundDay, pricesAroundTrip } from './prices';
import { search, searchReturns } from './search';

export const flightOperations: Operations = {
	'GET search.php': search,
	'POST search_lazy.php': searchReturns,
	'GET tarvsy.php': searchAnywhere,
	'GET flex.php': pricesAroundDay,
	'GET flex_lazy.php': pricesAroundTrip,
	'GET predict.php': predictPrice,
	'GET price_history.php': priceHistory,
	'POST book.php': book,
	'GET flights_view.php': findSellers,
	'GET book_with_tarvolin.php': checkoutDetails,
	'GET insights.php': () => ({ success: true, total_travelers: 301_482, success_rate: 0.9971 }),
};
