import type { FlightDetailsProps } from '@/flights/results/model/FlightDetailsProps';
import type { FlightBookHandoff } from './model/booking';
import type { HiddenCityNotesParams } from './model/hiddenCity';

/** Screens of the flight booking stack that come before the checkout. */
export type FlightDetailsRoutes = {
	FlightDetails: FlightDetailsProps;
	FlightsBookPartnerLinks: FlightBookHandoff;
	FlightsBookWithTinyWrapper: { tiny: string };
};

/** Two designs of the same warnings. */
export type FlightDetailsModalRoutes = {
	HiddenCityCheckboxes: HiddenCityNotesParams;
	HiddenCityCheckboxesNew: HiddenCityNotesParams;
};
