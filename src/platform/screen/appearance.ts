/*
 * Works out the colour scheme in a browser: a forced scheme wins, then the one chosen on the
 * simulated device, then the browser's own preference. All three sources emit one signal without a
 * value, so listeners must call `getColorScheme` again.
 */
import { simulatedDevice } from '../browser/simulatedDevice';
import type { Appearance, ColorScheme } from '../contracts/Screen';
import { createSignal } from '../createSignal';
import { journal } from '../journal';

const changed = createSignal<void>();
const browserIsDark = matchMedia('(prefers-color-scheme: dark)');
let forced: ColorScheme | null = null;

// Listeners are told even if the result stays the same, as when a scheme is forced.
browserIsDark.addEventListener('change', () => changed.emit());
simulatedDevice.watch('colorScheme', () => changed.emit());

const deviceScheme = () => {
	const chosen = simulatedDevice.get('colorScheme');
	if (chosen !== 'browser') return chosen;
	return browserIsDark.matches ? 'dark' : 'light';
};

export const appearance: Appearance = {
	getColorScheme: () => forced ?? deviceScheme(),
	force(scheme) {
		journal.write('appearance', 'force', { scheme });
		forced = scheme;
		changed.emit();
	},
	subscribe: changed.subscribe,
};
