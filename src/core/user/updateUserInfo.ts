import { handleError } from '@/core/analytics/handleError';
import { INVALID_SERVER_RESPONSES } from '@/core/backend/INVALID_SERVER_RESPONSES';
import { Router } from '@/core/backend/Router';
import { LocalDataStorage } from '@/core/storage/LocalDataStorage';
import { gatherDeviceFacts } from './gatherDeviceFacts';

/** Milliseconds between two uploads that nobody asked for expressly. */
const pause = 10_000;

let lastUpload = 0;

/** Tells the backend about this device, unless it was told a moment ago. */
export async function updateUserInfoIfNeeded(): Promise<void> {
	if (Date.now() - lastUpload > pause) await updateUserInfo();
}

export async function updateUserInfo(): Promise<void> {
	if (!LocalDataStorage.getSessionID()) return;
	lastUpload = Date.now();
	try {
		const reply = await Router.requestJSON('USER_UPDATE_INFO', await gatherDeviceFacts());
		if (!reply.success) throw new Error(reply.message);
	} catch (error) {
		if (isRefusal(error)) {
			lastUpload = 0;
			handleError('RequestType.USER_UPDATE_INFO', error);
		}
	}
}

/** Without a connection or a session, asking again at once would end the same way. */
function isRefusal(error: unknown): boolean {
	const message = error instanceof Error ? error.message : '';
	return ![
		...INVALID_SERVER_RESPONSES,
		'Aborted',
		"sessionId is required but it doesn't exist.",
	].includes(message);
}
