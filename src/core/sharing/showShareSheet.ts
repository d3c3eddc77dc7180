import { Router } from '@/core/backend/Router';
import { DeviceProfile } from '@/core/device/DeviceProfile';
import { shareSheet } from '@/platform/shareSheet';

interface ShareContent {
	/** Title of the dialog on Android, subject of an e-mail on iOS. */
	subject?: string;
	message?: string;
	/** Follows the message. */
	url?: string;
}

/**
 * Shares a text with its link, shortened unless told otherwise. Always ends with an answer,
 * also when there was nothing to share or no sheet to show, so that a waiting button comes back to life.
 */
export async function showShareSheet(
	{ subject, message, url }: ShareContent,
	{ shorten = true } = {},
): Promise<'shared' | 'dismissed'> {
	if (message === undefined) return 'dismissed';
	const link = url && shorten ? await shortened(url) : url;
	const content = DeviceProfile.isIOS
		? { message, url: link }
		: { message: link ? `${message} ${link}` : message };
	return shareSheet.open({ subject, ...content }).catch(() => 'dismissed');
}

/** The long link will do when the short one can't be had. */
async function shortened(url: string): Promise<string> {
	try {
		const reply = await Router.requestJSON<{ url: string }>('GENERAL_URL_SHORTENER', { url });
		return reply.url || url;
	} catch {
		return url;
	}
}
