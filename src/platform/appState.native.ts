/*
 * Passes on React Native's app state, narrowed to the contract's values.
 */
import { AppState as SystemAppState } from 'react-native';
import type { AppState, AppStateSource } from './contracts/AppState';

/**
 * Whatever else the system reports, such as 'unknown' at the start, counts as 'inactive'.
 */
const known = (state: string): AppState =>
	state === 'active' || state === 'background' ? state : 'inactive';

export const appState: AppStateSource = {
	get: () => known(SystemAppState.currentState),
	subscribe(listener) {
		const subscription = SystemAppState.addEventListener('change', (state) =>
			listener(known(state)),
		);
		return () => subscription.remove();
	},
};
