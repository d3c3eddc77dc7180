import { focusManager, onlineManager, QueryCache, QueryClient } from '@tanstack/react-query';
import { reportError } from '@/core/errors';
import { appState } from '@/platform/device/appState';
import { network } from '@/platform/network/network';

declare module '@tanstack/react-query' {
	interface Register {
		/** `reportAs` names the query in error reports. Without it, errors aren't reported. */
		queryMeta: { reportAs?: string };
	}
}

/** The cache for all backend data, with the default rules for queries. */
export const requestCache = new QueryClient({
	queryCache: new QueryCache({
		onError(error, { meta }) {
			if (meta?.reportAs) reportError(meta.reportAs, error);
		},
	}),
	defaultOptions: {
		queries: {
			// Offline queries fail at once, so that the screen can say so, and run again when the
			// connection returns.
			networkMode: 'always',
			refetchOnReconnect: ({ state }) => state.status === 'error',
			retry: false,
		},
		// Bookings, payments and deletions fail when offline: sending them later could surprise the
		// user.
		mutations: { networkMode: 'always' },
	},
});

// Treat an unknown connection state as offline.
onlineManager.setEventListener((setOnline) =>
	network.subscribe((isConnected) => setOnline(isConnected === true)),
);
focusManager.setEventListener((setFocused) =>
	appState.subscribe((state) => setFocused(state === 'active')),
);

/** Drops the last user's data. Open screens load it again for the new user. */
export function emptyRequestCache(): void {
	// Hidden screens only pause their queries, and would go on showing those that are removed.
	requestCache.removeQueries({ predicate: (query) => query.getObserversCount() === 0 });
	requestCache.resetQueries();
}
