/*
 * Only journals the wanted orientation, and leaves the browser window as it is.
 */
import type { Orientation } from '../contracts/Screen';
import { journal } from '../journal';

export const orientation: Orientation = {
	async lock(to) {
		journal.write('orientation', 'lock', { to });
	},
};
