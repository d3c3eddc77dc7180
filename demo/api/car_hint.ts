import { findPlaces } from '../data/places';
import { text } from '../fields';
import type { Operation } from '../Operation';

/** Cars wait at airports; a city's own hint leads to its busiest one. */
export const GET: Operation = async ({ fields }) => {
	const places = await findPlaces(text(fields.term), 12, false);
	return {
		success: true,
		hints: places.map(({ slug, title, code, subtitle, airports }) => ({
			title: airports.length > 1 ? title : `${title} (${code})`,
			subtitle: subtitle.split(',').join(', '),
			_slug: slug.toLowerCase(),
		})),
	};
};
