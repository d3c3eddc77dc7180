import { toCents } from '../data/currencies';
import { type Field, text } from '../fields';
import type { hotelPromoCodes } from './bookingOutcomes';
import { chargesOf, type Offer } from './rooms';

/** What each code takes off a total in US dollars. */
const promoCodes = new Map<string, (total: number) => number>(
	Object.entries({
		SAVE30: () => 30,
		STAY10: (total) => toCents(total * 0.1),
		GIFT500: () => 500,
		HELLO: () => 0,
	} satisfies Record<keyof typeof hotelPromoCodes, (total: number) => number>),
)
	// The codes in the list of promotions.
	.set('KR27P9M', (total) => toCents(total * 0.1))
	.set('WQZU35', (total) => toCents(total * 0.05));

/** Undefined for invalid codes. */
export const discountOf = (code: Field | undefined, offer: Offer): number | undefined =>
	promoCodes.get(text(code).trim().toUpperCase())?.(chargesOf(offer).display_total);
