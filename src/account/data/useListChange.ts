import { type QueryKey, useIsMutating, useMutation, useQueryClient } from '@tanstack/react-query';
import { watchSession } from '@/core/storage/LocalDataStorage';

type Rules<List, Change> = {
	/** Of the cached list. */
	queryKey: QueryKey;
	/** Begins with the key of the list. */
	mutationKey: QueryKey;
	/** Fails when the backend refuses. */
	send: (change: Change) => Promise<unknown>;
	apply: (list: List, change: Change) => List;
	/** Takes this change back and leaves what else has happened to the list since. */
	undo: (list: List, change: Change, before: List) => List;
};

/** Changes an entry of a list that the backend keeps. It shows at once, and is undone when it fails. */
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
			// A reply that left before the change would take it from the screen again.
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

/** While one of its entries is on its way to the backend, a list is not to be read anew. */
export const useIsChanging = (queryKey: QueryKey) => useIsMutating({ mutationKey: queryKey }) > 0;
