import { simulatedDevice } from '../browser/simulatedDevice';
import type { AppState, AppStateSource } from '../contracts/AppState';
import { createSignal } from '../createSignal';

const changed = createSignal<AppState>();

const current = (): AppState => (document.hidden ? 'background' : simulatedDevice.get('appState'));

document.addEventListener('visibilitychange', () => changed.emit(current()));
simulatedDevice.watch('appState', () => changed.emit(current()));
// When the user signs in or out in another tab, the secure store changes. The cookie belongs to all
// tabs, so this one has to read the user again, as at a return to the app.
addEventListener('storage', ({ key }) => {
	if (!key?.startsWith('insecure:')) return;
	changed.emit('inactive');
	changed.emit(current());
});

export const appState: AppStateSource = { get: current, subscribe: changed.subscribe };
