import type { FormRecord } from '@/core/backend/encodeData';
import { fieldsOf, listOf, numberOf, textOf } from '@/core/backend/sentValues';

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

/** Each flight once, at the first price that is named. */
export function readDeals(reply: { airports?: unknown; deals?: unknown }): FlightDealsResponse {
	const seen = new Map<string, FlightDeal>();
	for (const sent of listOf(reply.deals)) {
		const deal = readDeal(sent);
		if (deal && !seen.has(keyOfDeal(deal))) seen.set(keyOfDeal(deal), deal);
	}
	return { airports: readAirports(reply.airports), deals: [...seen.values()] };
}

const readAirports = (sent: unknown): FlightDealsResponse['airports'] =>
	Object.fromEntries(
		Object.entries(fieldsOf(sent)).flatMap(([key, airport]) => {
			const { code, city } = fieldsOf(airport);
			const name = textOf(city);
			return name ? [[key, { code: textOf(code) ?? key, city: name }]] : [];
		}),
	);

function readDeal(sent: unknown): FlightDeal | undefined {
	const deal = fieldsOf(sent);
	const [src_code, dst_code] = [textOf(deal.src_code), textOf(deal.dst_code)];
	const [depart_date, price] = [textOf(deal.depart_date), numberOf(deal.price)];
	if (!src_code || !dst_code || !depart_date || price === undefined) return undefined;
	return {
		...deal,
		src_code,
		dst_code,
		depart_date,
		return_date: textOf(deal.return_date) ?? null,
		price,
		savings: numberOf(deal.savings) ?? null,
		discount: numberOf(deal.discount) ?? null,
	};
}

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
