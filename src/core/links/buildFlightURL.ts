import { backendAddress } from '@/core/backend/backendAddress';
import { Config } from '@/core/config/Config';
import type { FareClass } from '@/core/passengers/FareClass';
import type { PassengerCounts } from '@/core/passengers/Passengers';
import type { FlightFilterSet } from '@/core/trip/FlightFilterSet';

type FlightLink = {
	/** Codes or slugs, as `toAirport`. */
	fromAirport?: string;
	toAirport?: string;
	/** "YYYY-MM-DD", as `toDate`. */
	fromDate?: string;
	toDate?: string | null;
	/** The key of the trip to open. */
	selectedFlight?: string;
	filters?: FlightFilterSet | null;
	passengers?: PassengerCounts;
	fareClass?: FareClass;
};

/** The public link to a flight search. With the app's own scheme as `base`, a link into the app. */
export function buildFlightURL(link: FlightLink, base = backendAddress()): string {
	const { fromAirport, toAirport, fromDate, toDate, selectedFlight } = link;
	const path = ['flights', fromAirport, toAirport, fromDate, toDate].filter(Boolean).join('/');
	const query = searchQuery(link).toString();
	return `${base.replace(/\/?$/, '/')}${path}${query && `?${query}`}${selectedFlight ? `#trip=${selectedFlight}` : ''}`;
}

function searchQuery({ filters, passengers, fareClass }: FlightLink) {
	const query = new URLSearchParams();
	if (filters && Object.keys(filters).length > 0) {
		// Encoded twice, since readers of these links decode twice.
		query.set('filters', encodeURI(JSON.stringify(filters)));
	}
	if (passengers) {
		const { adults, children, infantsLap, infantsSeat } = passengers;
		query.set('adults', `${adults}`);
		if (children > 0) query.set('children', `${children}`);
		if (infantsLap > 0) query.set('infants_lap', `${infantsLap}`);
		if (infantsSeat > 0) query.set('infants_seat', `${infantsSeat}`);
	}
	if (fareClass && Config.getBooleanValue('isFareClassSelectionEnabled'))
		query.set('fare_class', fareClass);
	return query;
}
