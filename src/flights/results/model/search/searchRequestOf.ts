import { FareClassDefaultForSearch } from '@/core/passengers/FareClass';
import type { FlightSearchRequest } from '@/core/trip/FlightSearchResponse';
import type { FlightSearch } from './FlightSearch';

/** The search as the itinerary screen, the checkout and the reports receive it. */
export const searchRequestOf = ({
	from,
	to,
	departureDate,
	returnDate,
	passengers,
	fareClass = FareClassDefaultForSearch,
}: FlightSearch): FlightSearchRequest => ({
	src: from._slug,
	dst: to._slug,
	when: departureDate,
	whenBack: returnDate ?? null,
	counts: {
		adults: passengers.adults,
		children: passengers.children,
		infants_lap: passengers.infantsLap,
		infants_seat: passengers.infantsSeat,
	},
	fareClass,
});
