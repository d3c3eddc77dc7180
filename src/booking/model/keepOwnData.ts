import isEqual from 'fast-deep-equal';
import { convertToSlugName } from '@/core/text/slugs';
import type { Traveler } from './Traveler';

/**
 * The traveller after a change of the form. Once the first name is no longer the one that was filled
 * in, what was filled in with it goes, also what no field shows. It comes back with the right name.
 * What the user has entered stays, and the last name, since families share it.
 */
export function keepOwnData(before: Traveler, now: Traveler, filledIn: Traveler = {}): Traveler {
	if (isSamePerson(now, filledIn)) return { ...filledIn, ...now };
	if (!isSamePerson(before, filledIn)) return now;

	const own: Traveler = Object.fromEntries(
		Object.entries(now).filter(
			(field) => field[0] === 'name_last' || !includes(Object.entries(filledIn), field),
		),
	);
	if (!own.ff_numbers) return own;
	const ff_numbers = own.ff_numbers.filter((one) => !includes(filledIn.ff_numbers, one));
	return { ...own, ff_numbers };
}

/** Whether the first names differ at most by further ones, as passports have them. */
function isSamePerson(one: Traveler, other: Traveler) {
	const [name, otherName] = [namesOf(one), namesOf(other)];
	return name.startsWith(otherName) || otherName.startsWith(name);
}

/** "jose-luis-" for "José Luis": tickets have no accents, and "jose-" isn't the start of "josefa-". */
const namesOf = ({ name_first }: Traveler) =>
	`${convertToSlugName(name_first)}-`.replace(/-+/g, '-');

const includes = (list: readonly unknown[] = [], wanted: unknown) =>
	list.some((one) => isEqual(one, wanted));
