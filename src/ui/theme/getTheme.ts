import { Config } from '@/core/config/Config';
import { appearance } from '@/platform/appearance';

export type ThemeName = 'light' | 'dark';

/** What the platform says about the device's colours: it may know nothing. */
export type ColorScheme = ThemeName | 'unspecified' | null;

export function getTheme(scheme?: ColorScheme): ThemeName {
	if (!Config.getBooleanValue('isDarkModeEnabled')) return 'light';
	return (scheme ?? appearance.getColorScheme()) === 'dark' ? 'dark' : 'light';
}
