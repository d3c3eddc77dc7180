import { useEffect } from 'react';
import { useIsOnline } from '@/contexts/useIsOnline';

interface RunningSearch {
	readonly state: { readonly error?: Error };
	load(): void;
}

/** Searches again when the connection returns, if the search has failed. */
export function useSearchAgainOnline(results: RunningSearch) {
	const isOnline = useIsOnline();
	useEffect(() => {
		if (isOnline && results.state.error) results.load();
	}, [isOnline, results]);
}
