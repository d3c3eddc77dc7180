import { buildFlightURL } from '@/core/links/buildFlightURL';
import type { FareClass } from '@/core/passengers/FareClass';
import type { FlightFilterSet } from '@/core/trip/FlightFilterSet';
import type { PushMessage } from '@/platform/contracts/PushMessage';

/** The search of a price alert, as its notification carries it. */
type TrackedSearch = {
	query?: {
		src_airport?: { value?: string };
		dst_airport?: { value?: string };
		depart_date?: string;
		return_date?: string;
		fare_class?: FareClass;
	} | null;
	filters?: FlightFilterSet;
};

/** The link to the flight search that a price-alert notification is about; other messages have none. */
export function trackedSearchLink({ data = {} }: PushMessage): string | undefined {
	const search = data.type === 'alert' && readSearch(data.search);
	if (!search) return undefined;
	const { query, filters } = search;
	const link = {
		fromAirport: query?.src_airport?.value,
		toAirport: query?.dst_airport?.value,
		fromDate: query?.depart_date,
		toDate: query?.return_date,
		fareClass: query?.fare_class,
		filters,
	};
	return link.fromAirport && link.toAirport && link.fromDate ? buildFlightURL(link) : undefined;
}

function readSearch(text: unknown): TrackedSearch | undefined {
	try {
		return JSON.parse(String(text)) ?? undefined;
	} catch {
		return undefined;
	}
}
