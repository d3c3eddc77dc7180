import { Config } from '@/core/config/Config';
import { appearance } from '@/platform/appearance';

/** The app follows the device into the dark only where that is switched on. */
export function applyColorScheme(): void {
	appearance.force(Config.getBooleanValue('isDarkModeEnabled') ? null : 'light');
}
