import type { Cookies } from '../contracts/Network';
import { journal } from '../journal';

export const cookies: Cookies = {
	async set(origin, { name, value, path, expires }) {
		journal.write('cookies', 'set', { origin, name, expires });
		// Has no domain, since a page can only set cookies for its own host. That host also serves the
		// backend.
		const until = new Date(expires).toUTCString();
		// biome-ignore lint/suspicious/noDocumentCookie: older browsers lack the Cookie Store API
		document.cookie = `${name}=${encodeURIComponent(value)}; path=${path}; expires=${until}; SameSite=Lax`;
	},
};
