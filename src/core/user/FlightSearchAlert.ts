import { fieldsOf } from '@/core/backend/sentValues';
import type { PassengerCounts } from '@/core/passengers/Passengers';
import type { FlightFilterSet } from '@/core/trip/FlightFilterSet';

export type FlightSearchAlert = {
	id: number;
	/** Airport or city codes, like `dst`. */
	src: string;
	dst: string;
	/** "YYYY-MM-DD", as `return_date`. */
	depart_date: string;
	/** null: one way. */
	return_date: string | null;
	enabled: boolean;
	filters: FlightFilterSet | null;
	passengers?: PassengerCounts;
	/** US cents, as `price_diff`. Absent while no flight passes the filters. */
	price?: number;
	price_diff: number;
	image?: string;
	src_city: string | null;
	dst_city: string | null;
};

/** An alert without route and date can't be shown. */
export function isAlert<Alert>(alert: Alert): alert is NonNullable<Alert> {
	const { src, dst, depart_date } = fieldsOf(alert);
	return [src, dst, depart_date].every((text) => typeof text === 'string');
}

/** A price alert as sent to the backend. */
export type FlightSearchAlertParams = {
	id?: number;
	enabled?: boolean;
	src: string;
	dst: string;
	/** "YYYY-MM-DD", as `return`. */
	depart: string;
	return?: string;
	/** US cents. Absent when no flight passes the filters, as is `currencyPrice`. */
	price?: number;
	currency: string;
	currencyPrice?: number;
	/** The flight filters as JSON text; absent when none are set. */
	filters?: string;
};
