import { useEffect } from 'react';
import { useIsOnline } from '@/contexts/useIsOnline';

interface RunningSearch {
	readonly state: { readonly error?: Error };
	load(): void;
}

/** Repeats a failed search when the connection returns. */
export function useSearchAgainOnline(results: RunningSearch) {
	const isOnline = useIsOnline();
	useEffect(() => {
		if (isOnline && results.state.error) results.load();
	}, [isOnline, results]);
}
