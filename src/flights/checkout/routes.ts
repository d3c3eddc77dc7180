export type FlightCheckoutRoutes = {
	FlightsBook: undefined;
	FlightBookConfirmation: undefined;
	SeatMap: undefined;
	ChargeSummary: undefined;
};
