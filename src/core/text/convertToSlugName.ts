import { transliterate } from './transliterate';

/** Every blank becomes a hyphen, also the second of two: the web site's addresses do the same. */
export const convertToSlugName = (text?: string | null) =>
	transliterate((text ?? '').trim().toLowerCase())
		.replace(/[^a-z0-9 +-]/g, '')
		.replaceAll(' ', '-');
