/*
 * Journals a text and copies it to the browser's clipboard.
 */
import type { Clipboard } from '../contracts/Sharing';
import { journal } from '../journal';

export const clipboard: Clipboard = {
	async setText(text) {
		journal.write('clipboard', 'setText', { text });
		try {
			// Rejects without permission, and `navigator.clipboard` is undefined on insecure
			// pages; both end as `false`.
			await navigator.clipboard.writeText(text);
			return true;
		} catch {
			return false;
		}
	},
};
