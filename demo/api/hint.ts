/*
 * Suggests places for a typed term, 12 unless the app sets a limit. Regions are included only for
 * version 2, and an empty code is left out.
 */
import { findPlaces } from '../data/places';
import { number, text } from '../fields';
import type { Operation } from '../Operation';

export const GET: Operation = async ({ fields }) => {
	const withRegions = text(fields.version) === '2';
	const places = await findPlaces(text(fields.term), number(fields.limit, 12), withRegions);
	return {
		success: true,
		hints: places.map(({ slug, code, title, subtitle, image }) => ({
			_slug: slug,
			...(code && { code }),
			title,
			subtitle,
			image,
		})),
	};
};
