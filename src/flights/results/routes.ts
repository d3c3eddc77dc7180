import type { FlightSearchParams } from './model/FlightSearchParams';
import type { WildcardFlightsParams } from './model/WildcardFlightsParams';

export type FlightResultsRoutes = {
	Flights: FlightSearchParams;
	WildcardFlights: WildcardFlightsParams;
};
