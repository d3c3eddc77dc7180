/*
 * Turns the name of a configuration switch into a readable label.
 */
import type { SwitchName } from '@/core/config/configOptionNames';

/** "isDarkModeEnabled" becomes " Dark Mode ". */
export function switchLabel(name: SwitchName): string {
	if (name === 'isStagingUpdatesEnabled') return ' Custom Script Updates';
	const words = name.replace(/^is/, '').replace(/[A-Z]/g, (letter) => ` ${letter}`);
	// Matters for names without "is": "braze Auth Bearer" gets its capital.
	return (words.charAt(0).toUpperCase() + words.slice(1)).replace('Enabled', '');
}
