import type { PassengerCounts } from '@/core/passengers/Passengers';
import type { FlightFilterSet } from '@/core/trip/FlightFilterSet';

/** A price alert on a tracked flight search. */
export type FlightSearchAlert = {
	id: number;
	/** Codes, as `dst`. */
	src: string;
	dst: string;
	/** "YYYY-MM-DD", as `return_date`. */
	depart_date: string;
	/** null: one way. */
	return_date: string | null;
	enabled: boolean;
	filters: FlightFilterSet | null;
	passengers?: PassengerCounts;
	/** US cents, as `price_diff`. */
	price: number;
	price_diff: number;
	image?: string;
	src_city: string | null;
	dst_city: string | null;
};
