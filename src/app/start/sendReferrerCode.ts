import { LocalDataStorage } from '@/core/storage/LocalDataStorage';
import { User } from '@/core/user/User';

/** Tells the backend whose link brought the user here, once there is both a link and a session. */
export async function sendReferrerCode(): Promise<void> {
	const [, query] = LocalDataStorage.getReferrerLink()?.split(/[?#]/) ?? [];
	const code = new URLSearchParams(query).get('ref');
	if (!code || !User.getSessionID()) return;
	try {
		// Whatever the backend answers: a code that it refuses would be refused at every start.
		await User.updateReferrer(code);
		LocalDataStorage.setReferrerLink();
	} catch {
		// The link stays for the next start.
	}
}
