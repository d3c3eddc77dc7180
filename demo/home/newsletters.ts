/*
 * Serves the newsletter's articles, as a whole list or by id, once the Authorization header has
 * been checked. Each request builds the catalogue afresh, so dates and picture addresses fit the
 * current day and the origin of the request.
 */
import { Hono } from 'hono';
import type { NewsletterItem } from '@/home/model/newsletter/NewsletterItem';
import { inDays } from '../account/people';
import { cityIdOf } from '../data/cities';
import { placeOf } from '../data/places';
import { articles } from './articles';

/** Hotels are requested by city id. */
async function cityId(code: string | null | undefined) {
	// A missing code or an unknown place ends in the empty array, which leaves the id undefined.
	// If a place has several airports, the first decides.
	const [airport] = (code && (await placeOf(code))?.airports) || [];
	return airport && cityIdOf(airport);
}

const catalogue = (origin: string): Promise<NewsletterItem[]> =>
	Promise.all(
		articles(origin).map(async ({ released, ...article }) => ({
			...article,
			Date: released === undefined ? undefined : inDays(released),
			city_Id: await cityId(article.airport_Id),
			city_Id_2: await cityId(article.airport_Id_2),
		})),
	);

/** The service that stores the newsletter's articles. It accepts only an empty token. */
export const newsletters = new Hono()
	.use(async (context, next) => {
		// Trimming accepts the header with or without the space after `Bearer`.
		if (context.req.header('Authorization')?.trim() !== 'Bearer') {
			return context.json({ message: 'Invalid token' }, 401);
		}
		return next();
	})
	.get('/items', async (context) =>
		context.json({ items: await catalogue(new URL(context.req.url).origin) }),
	)
	.get('/items/:id', async (context) => {
		const id = context.req.param('id');
		const items = await catalogue(new URL(context.req.url).origin);
		// An unknown id gives an empty list with status 200, not a 404.
		return context.json({ items: items.filter((item) => item.id === id) });
	});
