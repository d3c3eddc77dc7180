/*
 * Connects the app's colour scheme to the one that React Native reports.
 */
import { Appearance as SystemAppearance } from 'react-native';
import type { Appearance } from '../contracts/Screen';

export const appearance: Appearance = {
	getColorScheme() {
		const scheme = SystemAppearance.getColorScheme();
		// Any answer other than the two schemes becomes null.
		return scheme === 'light' || scheme === 'dark' ? scheme : null;
	},
	// Null lifts a forced scheme.
	force: (scheme) => SystemAppearance.setColorScheme(scheme ?? 'unspecified'),
	subscribe(listener) {
		const subscription = SystemAppearance.addChangeListener(listener);
		return () => subscription.remove();
	},
};
