import { Router } from '@/core/backend/Router';
import { DeviceProfile } from '@/core/device/DeviceProfile';
import { shareSheet } from '@/platform/links/shareSheet';

interface ShareContent {
	/** Title of the dialog on Android, subject of an e-mail on iOS. */
	subject?: string;
	message?: string;
	/** Added after the message. */
	url?: string;
}

/**
 * Shares a text with its link, shortened by default. Always resolves, even with nothing to share or
 * if the sheet fails to open, so that callers can enable their button again.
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

/** Returns the long link if shortening fails. */
async function shortened(url: string): Promise<string> {
	try {
		const reply = await Router.requestJSON<{ url: string }>('GENERAL_URL_SHORTENER', { url });
		return reply.url || url;
	} catch {
		return url;
	}
}
