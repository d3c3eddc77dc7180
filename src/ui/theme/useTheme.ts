import { useSyncExternalStore } from 'react';
import { Appearance } from 'react-native';
import { getTheme } from './getTheme';

/** The theme to draw in, following the device. Pass it to the getters of `themedStyle`. */
export const useTheme = () => useSyncExternalStore(subscribe, getTheme);

function subscribe(onChange: () => void) {
	const subscription = Appearance.addChangeListener(onChange);
	return () => subscription.remove();
}
