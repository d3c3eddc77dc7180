import { fieldsOf, listOf, numbersIn } from '@/core/backend/sentValues';

/** In US dollars, for the whole stay unless a field says otherwise. */
export interface HotelPriceDetails {
	/** Price of one night in one room. */
	display_price: number;
	display_sub_total?: number | null;
	display_taxes?: number | null;
	/** Charged when the room is booked. */
	display_total: number;
	/** Paid at the hotel. */
	display_property_fee?: number | null;
	/** Has one entry per night. */
	night_price_data?: object | null;
}

/** The fee that is paid at the hotel; 0 if there is none. */
export const propertyFeeOf = ({ display_property_fee }: HotelPriceDetails) =>
	Math.max(0, display_property_fee ?? 0);

/** Returns undefined unless both the price of a night and the total are known. */
export function readPrices(sent: unknown): HotelPriceDetails | undefined {
	const { display_price, display_total, ...others } = numbersIn(sent);
	if (display_price === undefined || display_total === undefined) return undefined;
	const night_price_data = listOf(fieldsOf(sent).night_price_data);
	return { ...others, display_price, display_total, night_price_data };
}
