import { fieldsOf, flagOf, listOf, numberOf, textOf } from '@/core/backend/sentValues';
import { roundToCents } from '@/core/prices/exact';
import type { DisplayRate } from '@/core/prices/priceBreakdown';
import { type HotelPriceDetails, propertyFeeOf, readPrices } from './HotelPriceDetails';

/** A hotel room at one price, as the backend offers it. Prices in US dollars. */
export interface RoomRate {
	/** The seller; see `isOwnRate`. */
	source?: string;
	/** The backend's id of the rate. */
	ppn_bundle: string;
	title: string;
	description?: string | null;
	/** URLs by key; the first photo is `photo_0`. */
	photo_data?: Readonly<Record<string, string>> | null;
	thumbnail?: string | null;
	price_details: HotelPriceDetails & {
		/** The title may contain HTML. */
		promo?: { title?: string | null } | null;
	};
	/** The partner's price per night; only our own rates have it. */
	benchmark_price?: number | null;
	/** The link for booking: a path on the backend with a query, or a full URL. */
	contract_page_url: string;
	details_summary?: {
		is_cancellable?: boolean;
		free_cancellation?: boolean;
		/** Date and time; undefined if there is no limit. */
		cancellableUntil?: string;
	} | null;
	/** An amenity is offered if its field is set, to any value. */
	rate_amenities?: { free_breakfast?: unknown; free_wifi?: unknown } | null;
	bedding_data?: Readonly<Record<string, Bedding>> | null;
	/** Travel credit that the booking earns. */
	credits?: number | null;
	/**
	 * The booking rules: `title_1` belongs to `paragraph_2`, `title_3` to `paragraph_4`, and so on.
	 */
	important_information?: Readonly<Record<string, string>> | null;
}

interface Bedding {
	bed_count: number;
	bed_type?: string;
}

/** A booking rule. */
export interface RoomInformation {
	title: string;
	/** May contain HTML. */
	paragraph: string;
}

export type RoomInventory = Record<
	string,
	{ source?: string; rate_data?: Record<string, Partial<RoomRate> | null> | null } | null
>;

/** The rates of all sellers in one list, cheapest first. */
export function roomDictToArray(inventory?: RoomInventory | null): RoomRate[] {
	const rates = Object.values(inventory ?? {}).flatMap((seller) =>
		Object.values(seller?.rate_data ?? {}).flatMap(
			(rate) => readRate({ ...rate, source: seller?.source }) ?? [],
		),
	);
	return rates.sort((a, b) => a.price_details.display_total - b.price_details.display_total);
}

/** Drops rates without an id, a price or a booking link: they can't be booked. */
function readRate(rate: Partial<RoomRate>): RoomRate | undefined {
	const { ppn_bundle, contract_page_url } = rate;
	const prices = readPrices(rate.price_details);
	return ppn_bundle && prices && contract_page_url
		? {
				...rate,
				title: textOf(rate.title) ?? '',
				description: textOf(rate.description),
				ppn_bundle,
				price_details: { ...prices, promo: { title: textOf(rate.price_details?.promo?.title) } },
				benchmark_price: numberOf(rate.benchmark_price),
				details_summary: readSummary(rate.details_summary),
				contract_page_url,
				bedding_data: readBeds(rate.bedding_data),
			}
		: undefined;
}

/** The backend sends "0" if there is no limit. */
function readSummary(sent: unknown): RoomRate['details_summary'] {
	const summary = fieldsOf(sent);
	const limit = textOf(summary.cancellableUntil);
	return {
		is_cancellable: flagOf(summary.is_cancellable),
		free_cancellation: flagOf(summary.free_cancellation),
		cancellableUntil: limit === '0' ? undefined : limit,
	};
}

const readBeds = (sent: unknown): RoomRate['bedding_data'] =>
	Object.fromEntries(
		Object.entries(fieldsOf(sent)).flatMap(([place, bed]) => {
			const fields = fieldsOf(bed);
			const bed_count = numberOf(fields.bed_count);
			return bed_count ? [[place, { bed_count, bed_type: textOf(fields.bed_type) }]] : [];
		}),
	);

/** Our own rates are compared with the partner's price, and booked without a partner's page. */
export const isOwnRate = ({ source }: RoomRate) => source === 'TARVOLIN';

export function displayRateOf(rate: RoomRate): DisplayRate {
	const { display_price, display_total } = rate.price_details;
	const isOwn = isOwnRate(rate);
	const propertyFee = propertyFeeOf(rate.price_details);
	return {
		ridevadir: isOwn ? (rate.benchmark_price ?? 0) : display_price,
		tarvolin: isOwn ? display_price : undefined,
		total: roundToCents(display_total + propertyFee),
		propertyFee,
	};
}

export const roomPhotoOf = ({ photo_data, thumbnail }: RoomRate) =>
	textOf(photo_data?.photo_0) ?? textOf(thumbnail);

/** Drops rules that have neither a title nor a text. */
export const readRules = (sent: unknown): RoomInformation[] =>
	listOf(sent).flatMap((rule) => {
		const fields = fieldsOf(rule);
		const [title = '', paragraph = ''] = [textOf(fields.title), textOf(fields.paragraph)];
		return title || paragraph ? { title, paragraph } : [];
	});

/** The booking rules that came with the rate. They end at the first missing title. */
export function rulesOf({ important_information: texts }: RoomRate): RoomInformation[] {
	const rules: RoomInformation[] = [];
	for (let number = 1; ; number += 2) {
		const title = textOf(texts?.[`title_${number}`]);
		if (!title) return rules;
		rules.push({ title, paragraph: textOf(texts?.[`paragraph_${number + 1}`]) ?? '' });
	}
}
