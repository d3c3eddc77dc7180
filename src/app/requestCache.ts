import { focusManager, onlineManager, QueryCache, QueryClient } from '@tanstack/react-query';
import { reportError } from '@/core/errors';
import { appState } from '@/platform/appState';
import { network } from '@/platform/network';

declare module '@tanstack/react-query' {
	interface Register {
		/** `reportAs` names the failures of a query in error reports. Without it they aren't reported. */
		queryMeta: { reportAs?: string };
	}
}

/** What the screens have read from the backend, and the rules by which they ask it. */
export const requestCache = new QueryClient({
	queryCache: new QueryCache({
		onError(error, { meta }) {
			if (meta?.reportAs) reportError(meta.reportAs, error);
		},
	}),
	defaultOptions: {
		queries: {
			// Without a connection a read fails at once, so that its screen can say so, and runs again when there is one.
			networkMode: 'always',
			refetchOnReconnect: ({ state }) => state.status === 'error',
			retry: false,
		},
		// What books, pays or deletes fails without a connection; it must not be sent behind the user's back later.
		mutations: { networkMode: 'always' },
	},
});

// A device that doesn't know whether it is connected counts as offline.
onlineManager.setEventListener((setOnline) =>
	network.subscribe((isConnected) => setOnline(isConnected === true)),
);
focusManager.setEventListener((setFocused) =>
	appState.subscribe((state) => setFocused(state === 'active')),
);

/** Forgets what the last user has read. Screens that are open read again for the new one. */
export function emptyRequestCache(): void {
	requestCache.removeQueries({ type: 'inactive' });
	requestCache.resetQueries();
}
