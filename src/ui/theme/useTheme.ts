import { useSyncExternalStore } from 'react';
import { appearance } from '@/platform/appearance';
import { getTheme, type ThemeName } from './getTheme';

/** The theme to draw in, following the device. Pass it to the getters of `themedStyle`. */
export const useTheme = (): ThemeName =>
	useSyncExternalStore(appearance.subscribe, () => getTheme());
