import type { TrackedSearch } from '@/core/user/flightSearchAlerts';
import type { FlightSearch } from './FlightSearch';

/** The search as price alerts name it. */
export const trackedSearch = (search: FlightSearch): TrackedSearch => ({
	src: search.from._slug,
	dst: search.to._slug,
	departDate: search.departureDate,
	returnDate: search.returnDate,
	passengers: search.passengers,
});
