/*
 * Prices the days around a round trip in two series, which differ only in the dates they build for
 * a shift.
 */
import { placeOf } from '../data/places';
import { text } from '../fields';
import { flexPrices } from '../flights/flexPrices';
import { addDays } from '../flights/localTime';
import { partyOf, priceFactor } from '../flights/Party';
import type { Operation } from '../Operation';

/** The days around a round trip: both moved together, and the way back alone. */
export const GET: Operation = async ({ fields }) => {
	const [from, to] = await Promise.all([placeOf(text(fields.from)), placeOf(text(fields.to))]);
	if (!from || !to) return { success: false, message: 'Unknown place' };
	const [depart, comeBack] = [text(fields.depart), text(fields.return)];
	// Takes the way to build dates as a parameter. For a trip of 7 days and a shift of 2, `depart`
	// still prices 7 days, while `return` prices 9.
	const prices = (datesOf: (shift: number) => string[]) =>
		flexPrices([from.airports, to.airports], priceFactor(partyOf(fields)), datesOf);
	return {
		success: true,
		depart: await prices((shift) => [addDays(depart, shift), addDays(comeBack, shift)]),
		return: await prices((shift) => [depart, addDays(comeBack, shift)]),
	};
};
