import { Config } from '@/core/config/Config';
import { appearance } from '@/platform/appearance';

export type ThemeName = 'light' | 'dark';

/** The one asked for, else the device's; dark only where the app allows it. */
export function getTheme(scheme?: ThemeName): ThemeName {
	if (!Config.getBooleanValue('isDarkModeEnabled')) return 'light';
	return (scheme ?? appearance.getColorScheme()) === 'dark' ? 'dark' : 'light';
}
