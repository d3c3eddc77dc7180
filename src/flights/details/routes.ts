import type { StoreApi } from 'zustand/vanilla';
import type { FlightSearch } from '@/core/searches/FlightSearch';
import type { Trip } from '@/core/trip/Trip';
import type { ResultsState } from '@/flights/results/model/results/ResultsState';
import type { LiveParam } from '@/navigation/LiveParam';
import type { FlightBookHandoff } from './model/booking';
import type { HiddenCityNotesParams } from './model/hiddenCity';

/** The screens of a flight booking before the checkout. */
export type FlightDetailsRoutes = {
	FlightDetails: Pick<FlightDetailsProps, 'trip' | 'search'> & {
		/** The live results: savings of separate tickets may load while the itinerary is open. */
		results: LiveParam<StoreApi<ResultsState>>;
	};
	FlightsBookPartnerLinks: FlightBookHandoff;
	FlightsBookWithTinyWrapper: { tiny: string };
};

/** An itinerary, shown as a screen or as the column beside the results. */
export type FlightDetailsProps = {
	/** A return contains the departure it belongs to. */
	trip: Trip;
	search: FlightSearch;
	/** US cents saved compared with the round-trip price of the same flights. */
	separateTicketsSavings?: number;
	/** Called when the departure has passed while the itinerary was open, unless half is booked. */
	onDayPassed?: () => void;
};

/** Two designs of the same warnings. */
export type FlightDetailsModalRoutes = {
	HiddenCityCheckboxes: HiddenCityNotesParams;
	HiddenCityCheckboxesNew: HiddenCityNotesParams;
};
