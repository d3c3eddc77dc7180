import isEqual from 'fast-deep-equal';
import { transliterate } from '@/core/text/slugs';
import { ticketName } from '@/core/text/ticketName';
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

/**
 * Whether the first names differ at most by further ones, as passports have them. "Øyvind" may be
 * "Oeyvind" on the ticket, and "Oyvind" for the traveller.
 */
const isSamePerson = (one: Traveler, other: Traveler) =>
	[ticketName, transliterate].some((spell) => {
		// With a blank at the end: "Jose " isn't the beginning of "Josefa ".
		const spelled = ({ name_first = '' }: Traveler) =>
			`${ticketName(spell(name_first)).toLowerCase()} `;
		return spelled(one).startsWith(spelled(other)) || spelled(other).startsWith(spelled(one));
	});

const includes = (list: readonly unknown[] = [], wanted: unknown) =>
	list.some((one) => isEqual(one, wanted));
