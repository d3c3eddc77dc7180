import type { FormRecord } from '@/core/backend/encodeData';
import { fieldsOf, listOf, numberOf, textOf } from '@/core/backend/sentValues';

/**
 * `from` is the code of an airport or a city, or the slug of another place; `count` is the number
 * of deals.
 */
export type FlightDealsRequest = FormRecord & { from?: string; count?: number | string };

interface FlightDealAirport {
	code: string;
	city: string;
}

export interface FlightDeal {
	/** Airport codes, as `dst_code`. */
	src_code: string;
	dst_code: string;
	/** "YYYY-MM-DD", as `return_date`. */
	depart_date: string;
	/** null for one way. */
	return_date: string | null;
	/** US cents, as `savings`. */
	price: number;
	/** US cents below the usual price. */
	savings: number | null;
	/** The larger, the better the deal. */
	discount: number | null;
}

export interface FlightDealsResponse {
	/** By airport code. */
	airports: Readonly<Record<string, FlightDealAirport>>;
	deals: readonly FlightDeal[];
}

/** Returns each flight once, at its first price in the reply. */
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

/** A deal with its airports. */
export interface OfferedDeal extends FlightDeal {
	source: FlightDealAirport;
	destination: FlightDealAirport;
}

/** Deals that haven't departed yet, between known airports. */
export const offeredDeals = ({ airports, deals }: FlightDealsResponse, today: string) =>
	deals.flatMap((deal): OfferedDeal[] => {
		const source = airports[deal.src_code];
		const destination = airports[deal.dst_code];
		if (!source || !destination || deal.depart_date < today) return [];
		return [{ ...deal, source, destination }];
	});

/**
 * Whether every deal leaves from another place than `from`. Always false for a region: only its
 * slug is known.
 */
export const isFromElsewhere = ({ deals }: FlightDealsResponse, from?: string) =>
	from !== undefined &&
	isPlaceCode(from) &&
	deals.length > 0 &&
	deals.every(({ src_code }) => src_code !== from);

/** True for airports and cities; other places have a slug. */
export const isPlaceCode = (place: string) => /^[A-Z]{3}$/.test(place);
