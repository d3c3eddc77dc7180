/*
 * Keeps the list of travelers in the session's account. PUT adds one under a fresh random hash,
 * and that hash is how POST and DELETE find the traveler later. Changes are made in the stored
 * array itself; without a session they end in the same answer as for an unknown traveler.
 */
import { airlines } from '../data/airlines';
import { type Field, list, record, text } from '../fields';
import type { Operations } from '../Operation';

const gone = { success: false, message: 'This traveler is gone.' };

/** The app sends lists as records with numeric keys. */
const travelerIn = (field: Field | undefined) => {
	// Without numbers the key is left out altogether, so that merging the result into a stored
	// traveler keeps the numbers already there.
	const { ff_numbers, ...traveler } = record(field);
	return ff_numbers ? { ...traveler, ff_numbers: list(ff_numbers) } : traveler;
};

/**
 * Serves only to compare: names and birthday must agree exactly, including case. A missing part
 * counts as empty.
 */
const nameOf = (traveler: object) =>
	['name_first', 'name_last', 'birthday']
		.map((part) => new Map(Object.entries(traveler)).get(part))
		.join(' ');

export const travelerOperations: Operations = {
	'GET travelers.php': ({ session }) => ({
		success: true,
		travelers: session?.account.travelers ?? [],
		ff_map: Object.entries(airlines).map(([code, { name }]) => ({ code, name })),
	}),

	'PUT travelers.php': ({ fields, session }) => {
		if (!session) return gone;
		const traveler = travelerIn(fields.traveler);
		const { travelers } = session.account;
		if (travelers.some((one) => nameOf(one) === nameOf(traveler))) {
			return { success: false, message: 'This traveler is on your list already.' };
		}
		// The hash comes after the spread, so one sent by the app can't replace it.
		travelers.push({ ...traveler, hash: crypto.randomUUID() });
		return { success: true };
	},

	'POST travelers.php': ({ fields, session }) => {
		const hash = text(fields.hash);
		const travelers = session?.account.travelers ?? [];
		const place = travelers.findIndex((one) => one.hash === hash);
		if (!hash || place < 0) return gone;
		// Fields that weren't sent keep their old values, and the hash stays the same whatever the
		// traveler record contains.
		travelers[place] = { ...travelers[place], ...travelerIn(fields.traveler), hash };
		return { success: true };
	},

	'DELETE travelers.php': ({ fields, session }) => {
		const hash = text(fields.hash);
		const travelers = session?.account.travelers ?? [];
		const place = travelers.findIndex((one) => one.hash === hash);
		if (!hash || place < 0) return gone;
		travelers.splice(place, 1);
		return { success: true };
	},
};
