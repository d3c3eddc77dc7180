/*
 * Journals the content and asks a question in place of a system share sheet.
 */
import type { ShareSheet } from '../contracts/Sharing';
import { journal } from '../journal';
import { askPerson } from '../screen/askPerson';

export const shareSheet: ShareSheet = {
	async open(content) {
		journal.write('shareSheet', 'open', content);
		const answer = await askPerson(
			content.subject || 'Share',
			[content.message, content.url],
			['Dismiss', 'Share'],
		);
		// Anything but `Share` counts as a dismissal.
		return answer === 'Share' ? 'shared' : 'dismissed';
	},
};
