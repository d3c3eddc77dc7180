import type { StoreApi } from 'zustand/vanilla';
import type { FlightSearch } from '@/core/searches/FlightSearch';
import type { Trip } from '@/core/trip/Trip';
import type { ResultsState } from '@/flights/results/model/results/ResultsState';
import type { LiveParam } from '@/navigation/LiveParam';
import type { FlightBookHandoff } from './model/booking';
import type { HiddenCityNotesParams } from './model/hiddenCity';

/** Screens of the flight booking stack that come before the checkout. */
export type FlightDetailsRoutes = {
	FlightDetails: Pick<FlightDetailsProps, 'trip' | 'search'> & {
		/** They go on below: what two tickets save may become known only while the itinerary is open. */
		results: LiveParam<StoreApi<ResultsState>>;
	};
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
