/*
 * Checks three kinds of names: with prefix and suffix, with neither, and the exception.
 */
import { switchLabel } from './switchLabel';

test.each([
	['isDarkModeEnabled', ' Dark Mode '],
	['brazeAuthBearer', 'Braze Auth Bearer'],
	['isStagingUpdatesEnabled', ' Custom Script Updates'],
] as const)('%s is listed as "%s"', (name, label) => expect(switchLabel(name)).toBe(label));
