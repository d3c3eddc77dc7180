/*
 * Opens the phone's own share dialog.
 */
import { Share } from 'react-native';
import type { ShareSheet } from '../contracts/Sharing';

export const shareSheet: ShareSheet = {
	async open({ message, url, subject }) {
		const { action } = await Share.share(
			{ message, title: subject, url },
			{ subject, dialogTitle: subject },
		);
		// Android doesn't report a dismissal, so a dialog closed there counts as shared too.
		return action === Share.dismissedAction ? 'dismissed' : 'shared';
	},
};
