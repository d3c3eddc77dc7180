import { type QueryKey, useIsMutating, useMutation, useQueryClient } from '@tanstack/react-query';
import { watchSession } from '@/core/storage/LocalDataStorage';

type Rules<List, Change> = {
	/** The key of the cached list. */
	queryKey: QueryKey;
	/** Must begin with the `queryKey` of the list. */
	mutationKey: QueryKey;
	/** Must reject if the backend refuses the change. */
	send: (change: Change) => Promise<unknown>;
	apply: (list: List, change: Change) => List;
	/** Reverts this change and keeps later ones. */
	undo: (list: List, change: Change, before: List) => List;
};

/**
 * Changes an entry of a list on the backend. The cached list changes at once, and back if the
 * request fails.
 */
export function useListChange<List, Change>({
	queryKey,
	mutationKey,
	send,
	apply,
	undo,
}: Rules<List, Change>) {
	const cache = useQueryClient();
	return useMutation({
		mutationKey,
		mutationFn: send,
		async onMutate(change: Change) {
			const isSameSession = watchSession();
			// A reply sent before the change would overwrite it.
			await cache.cancelQueries({ queryKey });
			const before = cache.getQueryData<List>(queryKey);
			if (before) cache.setQueryData(queryKey, apply(before, change));
			return { before, isSameSession };
		},
		onError(_error, change, context) {
			const { before, isSameSession } = context ?? {};
			if (!before || !isSameSession?.()) return;
			cache.setQueryData<List>(queryKey, (list) => list && undo(list, change, before));
		},
		onSettled() {
			const isLast = cache.isMutating({ mutationKey: queryKey }) === 1;
			if (isLast) cache.invalidateQueries({ queryKey });
		},
	});
}

/** Whether changes to a list are still being sent. Don't refetch the list until they are done. */
export const useIsChanging = (queryKey: QueryKey) => useIsMutating({ mutationKey: queryKey }) > 0;
