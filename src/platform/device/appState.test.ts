/*
 * Checks that a change to the secure store in another tab is passed on as one departure and one
 * return.
 */
import { asyncStore } from '../storage/asyncStore';
import { secureStore } from '../storage/secureStore';
import { appState } from './appState';

test('a new session in another tab counts as one return to the app', async () => {
	await secureStore.setItem('session', 'a');
	await asyncStore.setItem('other', 'b');
	const states: string[] = [];
	appState.subscribe((state) => states.push(state));
	// Browsers send this event only to other tabs, so the test sends it itself. The other store's
	// key must add no states.
	for (const key of Object.keys(localStorage)) dispatchEvent(new StorageEvent('storage', { key }));
	expect(states).toEqual(['inactive', 'active']);
});
