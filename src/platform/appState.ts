/*
 * Takes the app's state from the page's visibility and, while it is visible, from the simulated
 * device.
 */
import type { AppState, AppStateSource } from './contracts/AppState';
import { createSignal } from './createSignal';
import { simulatedDevice } from './simulatedDevice';

const changed = createSignal<AppState>();

const current = (): AppState => (document.hidden ? 'background' : simulatedDevice.get('appState'));

// Both sources emit the combined state, so a hidden page stays 'background'.
document.addEventListener('visibilitychange', () => changed.emit(current()));
simulatedDevice.watch('appState', () => changed.emit(current()));

export const appState: AppStateSource = { get: current, subscribe: changed.subscribe };
