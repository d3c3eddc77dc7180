/*
 * Prices the days around a one-way departure. Both places are resolved first; flexPrices then asks
 * for the dates of each shift and applies the party's price factor.
 */
import { placeOf } from '../data/places';
import { text } from '../fields';
import { flexPrices } from '../flights/flexPrices';
import { addDays } from '../flights/localTime';
import { partyOf, priceFactor } from '../flights/Party';
import type { Operation } from '../Operation';

export const GET: Operation = async ({ fields }) => {
	const [from, to] = await Promise.all([placeOf(text(fields.from)), placeOf(text(fields.to))]);
	if (!from || !to) return { success: false, message: 'Unknown place' };
	const depart = text(fields.depart);
	// One date means one way: a shift of 2 gives the day two days later.
	const datesOf = (shift: number) => [addDays(depart, shift)];
	return {
		success: true,
		depart: await flexPrices([from.airports, to.airports], priceFactor(partyOf(fields)), datesOf),
	};
};
