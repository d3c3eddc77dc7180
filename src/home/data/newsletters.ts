import { useQuery } from '@tanstack/react-query';
import { Router } from '@/core/backend/Router';
import { Config } from '@/core/config/Config';
import { Constants } from '@/core/constants/Constants';
import { User } from '@/core/user/User';
import { readItems, visibleNewsletters } from '../model/newsletter/catalogue';

/** Loads the data each time a screen opens, and not again while it is open. */
export const perScreen = {
	gcTime: 0,
	staleTime: Number.POSITIVE_INFINITY,
	// Otherwise a failed query would run again at each return to the app.
	refetchOnWindowFocus: false,
} as const;

/** The catalogue comes from another service than the app's backend. */
async function readCatalogue(path: string, signal: AbortSignal) {
	const response = await Router.requestURL(Constants.BRAZE_NEWSLETTER_API_URL + path, {
		headers: { Authorization: `Bearer ${Config.getBrazeAuthBearer()}` },
		signal,
	});
	return readItems(JSON.parse((await response.text()) || '{}'));
}

/** The articles that the user may read. */
export const useGetAllBrazeNewsletters = () =>
	useQuery({
		...perScreen,
		queryKey: ['newsletters'],
		async queryFn({ signal }) {
			const items = await readCatalogue('', signal);
			return visibleNewsletters(items, { email: User.getEmail(true), now: Date.now() });
		},
		meta: { reportAs: 'useGetAllBrazeNewsletters' },
	});

async function readArticle(id: string, signal: AbortSignal) {
	const [article] = await readCatalogue(`/${encodeURIComponent(id)}`, signal);
	if (!article) throw new Error('No article found');
	return article;
}

/** One article, even if the user's list doesn't contain it. */
export const useGetBrazeNewsletter = (id: string) =>
	useQuery({
		...perScreen,
		queryKey: ['newsletter', id],
		queryFn: ({ signal }) => readArticle(id, signal),
		meta: { reportAs: 'useGetBrazeNewsletter' },
	});
