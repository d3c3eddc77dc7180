import type { Query } from '@tanstack/react-query';

/** Milliseconds. */
const pause = 10_000;

/** For what a spinner stands for until it is known: it is asked for again until then. */
export const askUntilKnown = {
	refetchInterval: ({ state }: Pick<Query, 'state'>) =>
		state.status === 'error' && state.data === undefined && pause,
};
