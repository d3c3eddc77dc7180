import { LocalDataStorage } from '@/core/storage/LocalDataStorage';
import { User } from '@/core/user/User';

let sending: string | undefined;

/** Tells the backend whose link brought the user here, once there is both a link and a session. */
export async function sendReferrerCode(): Promise<void> {
	const link = LocalDataStorage.getReferrerLink();
	const [, query] = link?.split(/[?#]/) ?? [];
	const code = new URLSearchParams(query).get('ref');
	if (!code || link === sending || !User.getSessionID()) return;
	sending = link;
	try {
		// Whatever the backend answers: a code that it refuses would be refused at every start.
		await User.updateReferrer(code);
		// Another link may have come meanwhile.
		if (LocalDataStorage.getReferrerLink() === link) LocalDataStorage.setReferrerLink();
	} catch {
		// The link stays for the next start.
	} finally {
		sending = undefined;
	}
}
