/*
 * Calls `load` on a search with an error, even if only its prices failed, when the effect runs
 * while online: on mounting and after the connection or `results` changes.
 */
import { useEffect } from 'react';
import { useIsOnline } from '@/contexts/useIsOnline';

interface RunningSearch {
	readonly state: { readonly error?: Error; readonly pricesError?: Error };
	load(): void;
}

/** Repeats a failed search when the connection returns. */
export function useSearchAgainOnline(results: RunningSearch) {
	const isOnline = useIsOnline();
	useEffect(() => {
		const { error, pricesError } = results.state;
		if (isOnline && (error || pricesError)) results.load();
	}, [isOnline, results]);
}
