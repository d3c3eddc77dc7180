import { backendAddress } from '@/core/backend/backendAddress';
import { getURL } from '@/core/backend/getURL';
import { LocalDataStorage } from '@/core/storage/LocalDataStorage';

/**
 * A link that signs the user in on the web site and then leads to `target`, an address or a path
 * on the backend. It holds the session: open it, never report it.
 */
export function redirectLink(target: string): string {
	const address = target.startsWith('http') ? target : `${backendAddress()}${target}`;
	const session = encodeURIComponent(LocalDataStorage.getSessionID() ?? '');
	return `${getURL('GENERAL_REDIRECT')}?session=${session}&next=${encodeURIComponent(toBase64(address))}`;
}

/** Of the UTF-8 text: `btoa` takes bytes only. */
function toBase64(text: string): string {
	const bytes = encodeURIComponent(text).replace(/%(..)/g, (_, code) =>
		String.fromCharCode(Number.parseInt(code, 16)),
	);
	return btoa(bytes);
}
