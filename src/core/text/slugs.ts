/**
 * Letters that Unicode doesn't decompose into a plain letter and an accent, or not into the right
 * letter.
 */
const PLAIN_LETTERS: Record<string, string> = {
	ł: 'l',
	Œ: 'O',
	œ: 'o',
	'¥': 'Y',
	µ: 'u',
	Æ: 'A',
	Ð: 'D',
	Ø: 'O',
	ß: 's',
	æ: 'a',
	ð: 'o',
	ø: 'o',
};

/** Turns "São Paulo" into "Sao Paulo", for addresses and slugs. */
export const transliterate = (text: string) =>
	text
		.replace(/[łŒœ¥µÆÐØßæðø]/g, (letter) => PLAIN_LETTERS[letter] ?? letter)
		.normalize('NFD')
		.replace(/\p{Diacritic}/gu, '');

/** Replaces every single blank by a hyphen, as the web site's addresses do. */
export const convertToSlugName = (text?: string | null) =>
	transliterate((text ?? '').trim().toLowerCase())
		.replace(/[^a-z0-9 +-]/g, '')
		.replaceAll(' ', '-');

/** Turns "new-york-2" into "New York". */
export const unslugify = (slug: string) =>
	slug
		.replace(/\d/g, '')
		.replaceAll('-', ' ')
		.replace(/\w\S*/g, (word) => word.charAt(0).toUpperCase() + word.slice(1).toLowerCase())
		.trim();
