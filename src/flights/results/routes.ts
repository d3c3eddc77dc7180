export type FlightResultsRoutes = {
	Flights: undefined;
	WildcardFlights: undefined;
};
