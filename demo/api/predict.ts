/*
 * Makes up a price forecast and 30 past prices for a route. Both are seeded with places and dates;
 * the cost only enters the history.
 */
import { seeded } from '../data/seeded';
import { number } from '../fields';
import { pastPrices } from '../flights/pastPrices';
import type { Operation } from '../Operation';

export const GET: Operation = ({ fields }) => {
	const route = [fields.from, fields.to, fields.depart, fields.return];
	return {
		success: true,
		/** Above 0 the price is about to rise. */
		prediction: seeded('prediction', ...route).between(-1, 1),
		history: pastPrices(number(fields.cost), 30, ...route),
	};
};
