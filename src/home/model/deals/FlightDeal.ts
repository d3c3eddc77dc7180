import type { FormRecord } from '@/core/backend/encodeData';

/** `from` is the code of an airport or a city, or the slug of another place; `count` how many deals are wanted. */
export type FlightDealsRequest = FormRecord & { from?: string; count?: number | string };

interface FlightDealAirport {
	code: string;
	city: string;
}

export interface FlightDeal {
	/** Codes, as `dst_code`. */
	src_code: string;
	dst_code: string;
	/** "YYYY-MM-DD", as `return_date`. */
	depart_date: string;
	/** null: one way. */
	return_date: string | null;
	/** US cents, as `savings`. */
	price: number;
	/** Against what such flights usually cost. */
	savings: number | null;
	/** The larger, the better the deal. */
	discount: number | null;
}

export interface FlightDealsResponse {
	/** By their codes. */
	airports: Readonly<Record<string, FlightDealAirport>>;
	deals: readonly FlightDeal[];
}

/** The reply as it is sent. */
export interface SentDeals {
	airports?: FlightDealsResponse['airports'];
	deals?: readonly (Partial<FlightDeal> | null)[];
}

/** Each flight once, at the first price that is named. */
export function readDeals({ airports, deals }: SentDeals): FlightDealsResponse {
	const seen = new Map<string, FlightDeal>();
	for (const deal of deals ?? []) {
		if (isDeal(deal) && !seen.has(keyOfDeal(deal))) seen.set(keyOfDeal(deal), deal);
	}
	return { airports: airports ?? {}, deals: [...seen.values()] };
}

const isDeal = (deal: Partial<FlightDeal> | null): deal is FlightDeal =>
	[deal?.src_code, deal?.dst_code, deal?.depart_date].every((text) => typeof text === 'string') &&
	typeof deal?.price === 'number';

export const keyOfDeal = ({ src_code, dst_code, depart_date, return_date }: FlightDeal) =>
	['/flights', src_code, dst_code, depart_date, return_date].filter(Boolean).join('/');

/** A deal with the places that its card names. */
export interface OfferedDeal extends FlightDeal {
	source: FlightDealAirport;
	destination: FlightDealAirport;
}

/** Those that can still be flown, between airports that are known. */
export const offeredDeals = ({ airports, deals }: FlightDealsResponse, today: string) =>
	deals.flatMap((deal): OfferedDeal[] => {
		const source = airports[deal.src_code];
		const destination = airports[deal.dst_code];
		if (!source || !destination || deal.depart_date < today) return [];
		return [{ ...deal, source, destination }];
	});

/** Whether none of the deals leaves from where it was asked for. Of a region only the slug is known, so it can't be told. */
export const isFromElsewhere = ({ deals }: FlightDealsResponse, from?: string) =>
	from !== undefined &&
	isPlaceCode(from) &&
	deals.length > 0 &&
	deals.every(({ src_code }) => src_code !== from);

/** Of an airport or a city; other places have a slug. */
export const isPlaceCode = (place: string) => /^[A-Z]{3}$/.test(place);
