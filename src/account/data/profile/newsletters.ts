import { queryOptions } from '@tanstack/react-query';
import { acceptReply } from '@/core/backend/ApiResponse';
import { Router } from '@/core/backend/Router';
import {
	type NewsletterChange,
	type NewsletterSubscription,
	withNewsletterChange,
} from '../../model/profile/newsletters';
import { useListChange } from '../useListChange';

const isWhole = (entry: Partial<NewsletterSubscription> | null): entry is NewsletterSubscription =>
	typeof entry?.key === 'string' && typeof entry.isSubbed === 'boolean';

/** Whether the user gets which newsletter. A failed attempt isn't repeated while the screen is open. */
export const newslettersQuery = queryOptions({
	queryKey: ['SUBSCRIPTION'],
	async queryFn({ signal }): Promise<readonly NewsletterSubscription[]> {
		const { subscriptions = [] } = await Router.requestJSON<{
			subscriptions: (Partial<NewsletterSubscription> | null)[];
		}>('SUBSCRIPTION', undefined, signal);
		return subscriptions.filter(isWhole);
	},
	meta: { reportAs: 'RequestType.SUBSCRIPTION' },
	gcTime: 0,
	refetchOnReconnect: false,
	refetchOnWindowFocus: false,
});

export const useNewsletterChange = () =>
	useListChange<readonly NewsletterSubscription[], NewsletterChange>({
		queryKey: newslettersQuery.queryKey,
		mutationKey: newslettersQuery.queryKey,
		send: async ({ key, isSubbed }) =>
			acceptReply(
				await Router.requestJSON('UPDATE_SUBSCRIPTION', {
					subscriptions: [{ key, value: isSubbed }],
				}),
			),
		apply: withNewsletterChange,
		undo: (_list, _change, before) => before,
	});
