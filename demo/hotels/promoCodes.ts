import { type Field, text } from '../fields';
import { toCents } from './hotelReply';
import { chargesOf, type Offer } from './rooms';

/** What each code takes off a total, in US dollars. */
const promoCodes: Readonly<Record<string, (total: number) => number>> = {
	SAVE30: () => 30,
	/** Comes with a booked flight. */
	STAY10: (total) => toCents(total * 0.1),
	/** Those of the promotions list. */
	KR27P9M: (total) => toCents(total * 0.1),
	WQZU35: (total) => toCents(total * 0.05),
	/** Worth more than many a room. */
	GIFT500: () => 500,
	/** Is taken, and changes nothing. */
	HELLO: () => 0,
};

/** Undefined for a code that doesn't count. */
export const discountOf = (code: Field | undefined, offer: Offer): number | undefined =>
	promoCodes[text(code).trim().toUpperCase()]?.(chargesOf(offer).display_total);
