import { transliterate } from './slugs';
import { passportLetter } from './ticketName';

/** For comparing with what people type: capitals without accents, and straight apostrophes. */
export const comparable = (text: string) =>
	// People type "ss" for "ß", as in passports; only the web site's addresses have a single "s".
	transliterate(text.toLowerCase().replace(/[đßæœ]/g, passportLetter))
		.toUpperCase()
		.replace(/[‘’]/g, "'");

/** Joins the first non-empty items, such as city and country. */
export const join = (
	items: readonly (string | false | null | undefined)[],
	separator = ', ',
	count = 2,
) => items.filter(Boolean).slice(0, count).join(separator);

/** Whether a booking source is one of our numbered partners. */
export const isTarvPartner = (source?: string | null) => /TarvPartner\d/.test(source ?? '');

/** A random identifier. Not for secrets. */
export const uuidv4 = () =>
	'xxxxxxxx-xxxx-4xxx-yxxx-xxxxxxxxxxxx'.replace(/[xy]/g, (place) => {
		const digit = Math.floor(Math.random() * 16);
		return (place === 'x' ? digit : (digit % 4) + 8).toString(16);
	});
