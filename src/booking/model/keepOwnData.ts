import isEqual from 'fast-deep-equal';
import { convertToSlugName } from '@/core/text/slugs';
import type { Traveler } from './Traveler';
import { haveSameName } from './travelerInformation';

/**
 * The traveller after a change of the form. Typing another person's first name over the one that was
 * filled in removes what was filled in with it, also what no field shows. What the user has entered
 * stays, and the last name, since families share it. After a typing error the data comes back with
 * the right name.
 */
export function keepOwnData(before: Traveler, now: Traveler, filledIn: Traveler = {}): Traveler {
	if (haveSameName(now, filledIn)) return { ...filledIn, ...now };
	if (!canBecome(before, filledIn) || canBecome(now, filledIn)) return now;

	const own: Traveler = Object.fromEntries(
		Object.entries(now).filter(
			(field) => field[0] === 'name_last' || !includes(Object.entries(filledIn), field),
		),
	);
	if (!own.ff_numbers) return own;
	const ff_numbers = own.ff_numbers.filter((one) => !includes(filledIn.ff_numbers, one));
	return { ...own, ff_numbers };
}

/** Whether typing on can still lead to the other's first name. Tickets have "Jose" for "José". */
const canBecome = (typed: Traveler, { name_first }: Traveler) =>
	convertToSlugName(name_first).startsWith(convertToSlugName(typed.name_first));

const includes = (list: readonly unknown[] = [], wanted: unknown) =>
	list.some((one) => isEqual(one, wanted));
