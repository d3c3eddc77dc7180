import { onlineManager, type Query } from '@tanstack/react-query';

/** Milliseconds. */
const firstPause = 10_000;
const longestPause = 320_000;

/**
 * Query options for values that a spinner stands in for: retries until there is data, after longer
 * and longer pauses. While offline that can wait, because failed queries run again when the
 * connection returns.
 */
export const askUntilKnown = {
	refetchInterval: ({ state }: Pick<Query, 'state'>) =>
		state.status === 'error' &&
		state.data === undefined &&
		onlineManager.isOnline() &&
		Math.min(firstPause * 2 ** (state.errorUpdateCount - 1), longestPause),
};
