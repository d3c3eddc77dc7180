import type { FlightSearch } from '@/core/searches/FlightSearch';
import type { Trip } from '@/core/trip/Trip';
import type { FlightBookHandoff } from './model/booking';
import type { HiddenCityNotesParams } from './model/hiddenCity';

/** Screens of the flight booking stack that come before the checkout. */
export type FlightDetailsRoutes = {
	FlightDetails: FlightDetailsProps;
	FlightsBookPartnerLinks: FlightBookHandoff;
	FlightsBookWithTinyWrapper: { tiny: string };
};

/** One itinerary of the results, as its own screen and the column beside the list show it. */
export type FlightDetailsProps = {
	/** A return option knows the departure it belongs to. */
	trip: Trip;
	search: FlightSearch;
	/** US cents saved against the round trip of the same flights. */
	separateTicketsSavings?: number;
};

/** Two designs of the same warnings. */
export type FlightDetailsModalRoutes = {
	HiddenCityCheckboxes: HiddenCityNotesParams;
	HiddenCityCheckboxesNew: HiddenCityNotesParams;
};
