/*
 * Loads the newsletter subscriptions and changes them one at a time. The query and the change
 * share one key, which ties a change to the list that it alters.
 */
import { queryOptions } from '@tanstack/react-query';
import { acceptReply } from '@/core/backend/ApiResponse';
import { Router } from '@/core/backend/Router';
import { fieldsOf, listOf } from '@/core/backend/sentValues';
import {
	type NewsletterChange,
	type NewsletterSubscription,
	withNewsletterChange,
} from '../../model/profile/newsletters';
import { useListChange } from '../useListChange';

/**
 * Both fields are checked, because the reply is typed as unknown and the filter below relies on
 * this test alone.
 */
function isWhole(entry: unknown): entry is NewsletterSubscription {
	const { key, isSubbed } = fieldsOf(entry);
	return typeof key === 'string' && typeof isSubbed === 'boolean';
}

/**
 * The user's newsletter subscriptions. A failed request isn't repeated while the screen is open.
 */
export const newslettersQuery = queryOptions({
	queryKey: ['SUBSCRIPTION'],
	async queryFn({ signal }): Promise<readonly NewsletterSubscription[]> {
		const reply = await Router.requestJSON<{ subscriptions: unknown }>(
			'SUBSCRIPTION',
			undefined,
			signal,
		);
		// Without a list the reply may be a refusal, which then fails the query with the backend's
		// reason.
		if (!reply.subscriptions) acceptReply(reply);
		return listOf(reply.subscriptions).filter(isWhole);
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
		// Sends only the changed entry. The backend's name for `isSubbed` is `value`.
		send: async ({ key, isSubbed }) =>
			acceptReply(
				await Router.requestJSON('UPDATE_SUBSCRIPTION', {
					subscriptions: [{ key, value: isSubbed }],
				}),
			),
		apply: withNewsletterChange,
		// Puts back the list from before the change.
		undo: (_list, _change, before) => before,
	});
