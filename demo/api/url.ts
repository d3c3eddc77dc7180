/*
 * Shortens a posted URL: a key seeded from the URL is stored with it and returned as a link under
 * `/s/`.
 */
import { seeded } from '../data/seeded';
import { text } from '../fields';
import type { Operation } from '../Operation';
import { shortLinks } from '../shortLinks';

export const POST: Operation = ({ fields, context }) => {
	const url = text(fields.url);
	// The range runs from 100000 to zzzzzz in base 36, so keys have six characters.
	const key = seeded('link', url)
		.whole(36 ** 5, 36 ** 6 - 1)
		.toString(36);
	shortLinks.set(key, url);
	return { success: true, url: `${new URL(context.req.url).origin}/s/${key}` };
};
