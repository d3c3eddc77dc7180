import { focusManager, onlineManager, QueryClient } from '@tanstack/react-query';
import { appState } from '@/platform/appState';
import { network } from '@/platform/network';

/** What the screens have read from the backend. */
export const requestCache = new QueryClient({
	// What books, pays or deletes fails without a connection; it must not be sent behind the user's back later.
	defaultOptions: { mutations: { networkMode: 'always' } },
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
