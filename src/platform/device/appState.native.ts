/*
 * Reduces React Native's app states to three and renews the time zone at each return. The module
 * adds its own listener while it loads, ahead of those that subscribe adds.
 */
import { AppState as SystemAppState } from 'react-native';
import type { AppState, AppStateSource } from '../contracts/AppState';
import { renewTimeZone } from './renewTimeZone';

/**
 * Any other state, such as React Native's "unknown", counts as inactive.
 */
const known = (state: string): AppState =>
	state === 'active' || state === 'background' ? state : 'inactive';

// The first to hear of the return: the others read the date.
SystemAppState.addEventListener('change', (state) => {
	if (state === 'active') renewTimeZone();
});

export const appState: AppStateSource = {
	get: () => known(SystemAppState.currentState),
	subscribe(listener) {
		const subscription = SystemAppState.addEventListener('change', (state) =>
			listener(known(state)),
		);
		return () => subscription.remove();
	},
};
