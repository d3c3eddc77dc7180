/*
 * Connects each request of the app to the function that answers it. Most entries name a handler
 * from a neighbouring module. Two are written in place: one chooses between following a booking
 * job and showing checkout details, depending on whether the request has a `jobId`, and the other
 * returns fixed figures.
 */
import type { Operations } from '../Operation';
import { searchAnywhere } from './anywhere';
import { book } from './booking';
import { bookFlight, followBooking, preparePayment } from './bookingJobs';
import { checkoutDetails } from './checkout';
import { baggageService, insurance } from './insurance';
import { findSellers } from './partnerOffers';
import { predictPrice, priceHistory, pricesAroundDay, pricesAroundTrip } from './prices';
import { cancelFlight, sendFlightAgain, showFlight } from './reservations';
import { search, searchReturns } from './search';
import { seatMap } from './seatMap';

/**
 * A key is the HTTP method, a space and the path, so one path can have several handlers:
 * `flights_confirmation.php` shows, cancels or sends again.
 */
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
	'GET book_with_tarvolin.php': (call) =>
		call.fields.jobId ? followBooking(call) : checkoutDetails(call),
	'POST book_with_tarvolin.php': bookFlight,
	'POST flight_book_intent.php': preparePayment,
	'GET flights_confirmation.php': showFlight,
	'DELETE flights_confirmation.php': cancelFlight,
	'POST flights_confirmation.php': sendFlightAgain,
	'GET seat_map.php': seatMap,
	'POST insurance.php': insurance,
	'GET baggage_service.php': baggageService,
	'GET insights.php': () => ({ success: true, total_travelers: 301_482, success_rate: 0.9971 }),
};
