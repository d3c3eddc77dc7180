import { toCents } from '../data/currencies';
import { type Field, text } from '../fields';
import type { hotelPromoCodes } from './bookingOutcomes';
import { chargesOf, type Offer } from './rooms';

/** What each code takes off a price in US dollars, which is without taxes. */
const promoCodes = new Map<string, (price: number) => number>(
	Object.entries({
		SAVE30: () => 30,
		STAY10: (price) => toCents(price * 0.1),
		GIFT500: () => 500,
		HELLO: () => 0,
	} satisfies Record<keyof typeof hotelPromoCodes, (price: number) => number>),
)
	// The codes in the list of promotions.
	.set('KR27P9M', (price) => toCents(price * 0.1))
	.set('WQZU35', (price) => toCents(price * 0.05));

/** Undefined for invalid codes. */
export const discountOf = (code: Field | undefined, offer: Offer): number | undefined =>
	promoCodes.get(text(code).trim().toUpperCase())?.(chargesOf(offer).display_sub_total);
