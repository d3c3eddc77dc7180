/** Screens of the flight booking stack that come before the checkout. */
export type FlightDetailsRoutes = {
	FlightDetails: undefined;
	FlightsBookPartnerLinks: undefined;
	FlightsBookWithTinyWrapper: { tiny: string };
};

export type FlightDetailsModalRoutes = {
	HiddenCityCheckboxes: undefined;
	HiddenCityCheckboxesNew: undefined;
};
